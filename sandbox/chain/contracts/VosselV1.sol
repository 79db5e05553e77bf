// SPDX-License-Identifier: UNLICENSED
pragma solidity ^0.8.28;

import {AccessControl} from "@openzeppelin/contracts/access/AccessControl.sol";
import {ERC721} from "@openzeppelin/contracts/token/ERC721/ERC721.sol";
import {ERC721Consecutive} from "@openzeppelin/contracts/token/ERC721/extensions/ERC721Consecutive.sol";
import {IVossel} from "./interfaces/IVossel.sol";

/// The collectible cards. A card may be bound to its owner, as welcome cards and event rewards are.
contract VosselV1 is ERC721Consecutive, AccessControl, IVossel {
    bytes32 public constant MANAGER_ROLE = keccak256("MANAGER_ROLE");
    bytes32 public constant MINTER_ROLE = keccak256("MINTER_ROLE");

    uint96 private immutable _firstTokenId;
    mapping(uint256 tokenId => bool) private _bound;

    error VosselNotTransferable(uint256 tokenId);

    /// Mints the first cards, counted up from `firstTokenId`: `amounts[i]` cards in a row for
    /// `owners[i]`. A row costs the same whatever its length.
    constructor(
        uint96 firstTokenId,
        address[] memory owners,
        uint96[] memory amounts,
        uint256[] memory boundTokenIds
    ) ERC721("Vossel", "VOSSEL") {
        _firstTokenId = firstTokenId;
        _grantRole(DEFAULT_ADMIN_ROLE, msg.sender);
        _grantRole(MANAGER_ROLE, msg.sender);
        for (uint256 i = 0; i < owners.length; ++i) {
            for (uint96 left = amounts[i]; left > 0; ) {
                uint96 batch = left > _maxBatchSize() ? _maxBatchSize() : left;
                _mintConsecutive(owners[i], batch);
                left -= batch;
            }
        }
        for (uint256 i = 0; i < boundTokenIds.length; ++i) {
            _bound[boundTokenIds[i]] = true;
        }
    }

    function mint(address to, uint256 tokenId, bool transferable) external onlyRole(MINTER_ROLE) {
        _bound[tokenId] = !transferable;
        _mint(to, tokenId);
    }

    function setTransferable(uint256 tokenId, bool transferable) external onlyRole(MANAGER_ROLE) {
        _requireOwned(tokenId);
        _bound[tokenId] = !transferable;
    }

    function isTransferable(uint256 tokenId) external view returns (bool) {
        _requireOwned(tokenId);
        return !_bound[tokenId];
    }

    function supportsInterface(bytes4 interfaceId) public view override(ERC721, AccessControl) returns (bool) {
        return super.supportsInterface(interfaceId);
    }

    function _update(address to, uint256 tokenId, address auth) internal override returns (address) {
        address from = super._update(to, tokenId, auth);
        if (from != address(0) && to != address(0) && _bound[tokenId]) revert VosselNotTransferable(tokenId);
        return from;
    }

    function _firstConsecutiveId() internal view override returns (uint96) {
        return _firstTokenId;
    }
}
