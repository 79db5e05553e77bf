// SPDX-License-Identifier: UNLICENSED
pragma solidity ^0.8.28;

import {AccessControl} from "@openzeppelin/contracts/access/AccessControl.sol";
import {IVossel} from "./interfaces/IVossel.sol";
import {IVuno} from "./interfaces/IVuno.sol";

/// Mints cards on behalf of operators, alone or together with the fan tokens that come with them.
contract VosselMinter is AccessControl {
    bytes32 public constant OPERATOR_ROLE = keccak256("OPERATOR_ROLE");

    struct VosselMintPair {
        uint256 tokenId;
        bool transferable;
    }

    struct VunoMintPair {
        uint256 tokenId;
        uint256 amount;
        bytes data;
    }

    struct VosselWithVunoMintManyPair {
        address[] to;
        uint256[] vosselTokenIds;
        bool[] vosselTransferable;
        uint256[] vunoTokenId;
        uint256[] vunoAmountPerVossel;
    }

    struct VosselWithVunoMintManyEfficientPair {
        address[] to;
        uint256[] vosselTokenIds;
        bool vosselTransferable;
        uint256[] vunoTokenId;
        uint256 vunoAmountPerVossel;
    }

    IVossel public vossel;
    IVuno public vuno;

    constructor(address vosselAddress, address vunoAddress) {
        _grantRole(DEFAULT_ADMIN_ROLE, msg.sender);
        _grantRole(OPERATOR_ROLE, msg.sender);
        vossel = IVossel(vosselAddress);
        vuno = IVuno(vunoAddress);
    }

    function mintOnlyVossel(
        address to,
        uint256 vosselTokenId,
        bool vosselTransferable
    ) external onlyRole(OPERATOR_ROLE) {
        vossel.mint(to, vosselTokenId, vosselTransferable);
    }

    function mintOnlyVosselEfficient(
        address[] memory to,
        uint256[] memory vosselTokenIds,
        bool vosselTransferable
    ) external onlyRole(OPERATOR_ROLE) {
        for (uint256 i = 0; i < to.length; ++i) {
            vossel.mint(to[i], vosselTokenIds[i], vosselTransferable);
        }
    }

    function mintOnlyVosselMany(
        address[] memory to,
        uint256[] memory vosselTokenId,
        bool[] memory vosselTransferable
    ) external onlyRole(OPERATOR_ROLE) {
        for (uint256 i = 0; i < to.length; ++i) {
            vossel.mint(to[i], vosselTokenId[i], vosselTransferable[i]);
        }
    }

    function mintWithVuno(
        address to,
        VosselMintPair memory vosselMintPair,
        VunoMintPair memory vunoMintPair
    ) external onlyRole(OPERATOR_ROLE) {
        vossel.mint(to, vosselMintPair.tokenId, vosselMintPair.transferable);
        vuno.mint(to, vunoMintPair.tokenId, vunoMintPair.amount, vunoMintPair.data);
    }

    function mintWithVunoMany(
        VosselWithVunoMintManyPair memory vosselWithVunoMintManyPair
    ) external onlyRole(OPERATOR_ROLE) {
        VosselWithVunoMintManyPair memory pair = vosselWithVunoMintManyPair;
        for (uint256 i = 0; i < pair.to.length; ++i) {
            vossel.mint(pair.to[i], pair.vosselTokenIds[i], pair.vosselTransferable[i]);
            vuno.mint(pair.to[i], pair.vunoTokenId[i], pair.vunoAmountPerVossel[i], "");
        }
    }

    function mintWithVunoManyEfficient(
        VosselWithVunoMintManyEfficientPair memory vosselWithVunoMintManyPair
    ) external onlyRole(OPERATOR_ROLE) {
        VosselWithVunoMintManyEfficientPair memory pair = vosselWithVunoMintManyPair;
        for (uint256 i = 0; i < pair.to.length; ++i) {
            vossel.mint(pair.to[i], pair.vosselTokenIds[i], pair.vosselTransferable);
            vuno.mint(pair.to[i], pair.vunoTokenId[i], pair.vunoAmountPerVossel, "");
        }
    }
}
