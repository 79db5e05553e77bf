// SPDX-License-Identifier: UNLICENSED
pragma solidity ^0.8.28;

import {AccessControl} from "@openzeppelin/contracts/access/AccessControl.sol";
import {Initializable} from "@openzeppelin/contracts/proxy/utils/Initializable.sol";
import {UUPSUpgradeable} from "@openzeppelin/contracts/proxy/utils/UUPSUpgradeable.sol";
import {ERC1155} from "@openzeppelin/contracts/token/ERC1155/ERC1155.sol";

/// The fan token: one token id for each artist.
contract VunoV1 is ERC1155(""), AccessControl, Initializable, UUPSUpgradeable {
    bytes32 public constant MANAGER_ROLE = keccak256("MANAGER_ROLE");
    bytes32 public constant MINTER_ROLE = keccak256("MINTER_ROLE");
    bytes32 public constant TRANSFERER_ROLE = keccak256("TRANSFERER_ROLE");

    string public constant ERROR_ALREADY_WHITELISTED = "Vuno: already whitelisted";
    string public constant ERROR_TO_ADDRESS_NOT_IN_WHITELIST = "Vuno: to address not in whitelist";
    string public constant ERROR_WHITELIST_ALREADY_REMOVED = "Vuno: whitelist already removed";
    string public constant ERROR_WHITELIST_NOT_INITIALIZED = "Vuno: whitelist not initialized";

    struct Whitelist {
        bool isWhitelistCheckEnabled;
        mapping(address addr => bool) allowed;
    }

    mapping(uint256 => Whitelist) public whitelists;
    mapping(uint256 id => bool) private _hasWhitelist;

    function initialize(string memory uri) external initializer {
        _grantRole(DEFAULT_ADMIN_ROLE, msg.sender);
        _grantRole(MANAGER_ROLE, msg.sender);
        _setURI(uri);
    }

    function setURI(string memory uri) external onlyRole(MANAGER_ROLE) {
        _setURI(uri);
    }

    function mint(address to, uint256 id, uint256 amount, bytes memory data) external onlyRole(MINTER_ROLE) {
        _mint(to, id, amount, data);
    }

    function mintBatch(
        address to,
        uint256[] memory ids,
        uint256[] memory amounts,
        bytes memory data
    ) external onlyRole(MINTER_ROLE) {
        _mintBatch(to, ids, amounts, data);
    }

    function burn(address account, uint256 id, uint256 value) external {
        _checkAuthorized(_msgSender(), account);
        _burn(account, id, value);
    }

    function setWhitelistCheck(uint256 id, bool isWhitelistCheckEnabled) external onlyRole(MANAGER_ROLE) {
        _hasWhitelist[id] = true;
        whitelists[id].isWhitelistCheckEnabled = isWhitelistCheckEnabled;
    }

    function addWhitelist(uint256 id, address addr) external onlyRole(MANAGER_ROLE) {
        Whitelist storage whitelist = whitelists[id];
        require(_hasWhitelist[id], ERROR_WHITELIST_NOT_INITIALIZED);
        require(!whitelist.allowed[addr], ERROR_ALREADY_WHITELISTED);
        whitelist.allowed[addr] = true;
    }

    function removeWhitelist(uint256 id, address addr) external onlyRole(MANAGER_ROLE) {
        Whitelist storage whitelist = whitelists[id];
        require(_hasWhitelist[id], ERROR_WHITELIST_NOT_INITIALIZED);
        require(whitelist.allowed[addr], ERROR_WHITELIST_ALREADY_REMOVED);
        whitelist.allowed[addr] = false;
    }

    function uri(uint256 id) public view override returns (string memory) {
        return super.uri(id);
    }

    function supportsInterface(bytes4 interfaceId) public view override(ERC1155, AccessControl) returns (bool) {
        return super.supportsInterface(interfaceId);
    }

    /// Minting and burning are free of the whitelist, and so is an operator that holds TRANSFERER_ROLE.
    function _update(address from, address to, uint256[] memory ids, uint256[] memory values) internal override {
        if (from != address(0) && to != address(0) && !hasRole(TRANSFERER_ROLE, _msgSender())) {
            for (uint256 i = 0; i < ids.length; ++i) {
                Whitelist storage whitelist = whitelists[ids[i]];
                require(
                    !whitelist.isWhitelistCheckEnabled || whitelist.allowed[to],
                    ERROR_TO_ADDRESS_NOT_IN_WHITELIST
                );
            }
        }
        super._update(from, to, ids, values);
    }

    function _authorizeUpgrade(address) internal override onlyRole(DEFAULT_ADMIN_ROLE) {}
}
