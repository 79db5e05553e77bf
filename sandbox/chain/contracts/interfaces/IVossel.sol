// SPDX-License-Identifier: UNLICENSED
pragma solidity ^0.8.28;

interface IVossel {
    function mint(address to, uint256 tokenId, bool transferable) external;
}
