// SPDX-License-Identifier: UNLICENSED
pragma solidity ^0.8.28;

import {AccessControl} from "@openzeppelin/contracts/access/AccessControl.sol";
import {IVuno} from "./interfaces/IVuno.sol";

/// Mints fan tokens on behalf of operators.
contract VunoMinter is AccessControl {
    bytes32 public constant OPERATOR_ROLE = keccak256("OPERATOR_ROLE");

    struct MintPair {
        address to;
        uint256 tokenId;
        uint256 amount;
        bytes data;
    }

    IVuno public vuno;

    constructor(address vunoAddress) {
        _grantRole(DEFAULT_ADMIN_ROLE, msg.sender);
        _grantRole(OPERATOR_ROLE, msg.sender);
        vuno = IVuno(vunoAddress);
    }

    function mint(address to, uint256 tokenId, uint256 amount, bytes memory data) external onlyRole(OPERATOR_ROLE) {
        vuno.mint(to, tokenId, amount, data);
    }

    function mintMultiple(MintPair[] memory mintPairs) external onlyRole(OPERATOR_ROLE) {
        for (uint256 i = 0; i < mintPairs.length; ++i) {
            MintPair memory pair = mintPairs[i];
            vuno.mint(pair.to, pair.tokenId, pair.amount, pair.data);
        }
    }
}
