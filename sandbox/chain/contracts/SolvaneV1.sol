// SPDX-License-Identifier: UNLICENSED
pragma solidity ^0.8.28;

import {AccessControl} from "@openzeppelin/contracts/access/AccessControl.sol";
import {Initializable} from "@openzeppelin/contracts/proxy/utils/Initializable.sol";
import {UUPSUpgradeable} from "@openzeppelin/contracts/proxy/utils/UUPSUpgradeable.sol";
import {ECDSA} from "@openzeppelin/contracts/utils/cryptography/ECDSA.sol";
import {MessageHashUtils} from "@openzeppelin/contracts/utils/cryptography/MessageHashUtils.sol";
import {IERC165} from "@openzeppelin/contracts/utils/introspection/IERC165.sol";
import {ISolvane} from "./interfaces/ISolvane.sol";
import {IVuno} from "./interfaces/IVuno.sol";

/**
 * Fan votes. A vote is a transfer of tokens to this contract that carries
 * `abi.encode(pollId, hash, signature)`: the hash hides the chosen candidate until the reveal, and the signature
 * shows that the vote signer made the vote for this voter, poll and amount.
 */
contract SolvaneV1 is AccessControl, Initializable, UUPSUpgradeable, ISolvane {
    bytes32 public constant OPERATOR_ROLE = keccak256("OPERATOR_ROLE");

    string public constant ERROR_ALL_VOTES_REVEALED = "Solvane: all votes revealed";
    string public constant ERROR_EMPTY_CALLDATA = "Solvane: empty calldata";
    string public constant ERROR_INSUFFICIENT_TOKEN_AMOUNT = "Solvane: insufficient token amount";
    string public constant ERROR_INVALID_CANDIDATES_LENGTH = "Solvane: invalid candidates length";
    string public constant ERROR_INVALID_DUE = "Solvane: invalid due";
    string public constant ERROR_INVALID_FROM_ADDRESS = "Solvane: invalid from address";
    string public constant ERROR_INVALID_MINIMUM_TOKEN = "Solvane: invalid minimum token";
    string public constant ERROR_INVALID_OFFSET = "Solvane: invalid offset";
    string public constant ERROR_INVALID_REVEAL_DATA = "Solvane: invalid reveal data";
    string public constant ERROR_INVALID_START_AT = "Solvane: invalid start";
    string public constant ERROR_INVALID_TOKEN_UNIT = "Solvane: invalid token unit";
    string public constant ERROR_INVALID_VOTE_SIGNER_ADDRESS = "Solvane: invalid vote signer address";
    string public constant ERROR_NOT_ALL_VOTES_REVEALED = "Solvane: not all votes revealed";
    string public constant ERROR_NOT_IN_PROGRESS = "Solvane: not in progress";
    string public constant ERROR_POLL_ALREADY_EXISTS = "Solvane: poll already exists";
    string public constant ERROR_POLL_ALREADY_FINALIZED = "Solvane: poll already finalized";
    string public constant ERROR_POLL_NOT_EXISTS = "Solvane: poll does not exist";
    string public constant ERROR_VOTE_HASH_CANNOT_BE_REPLAYED = "Solvane: vote hash cannot be replayed";
    string public constant ERROR_VOTE_SIGNER_INVALID_SIGNATURE = "Solvane: not signed by the vote signer";

    struct Vote {
        bytes32 hash;
        uint256 tokenAmount;
    }

    struct Poll {
        string title;
        string[] candidates;
        uint256 startAt;
        uint256 due;
        uint256 minimumToken;
        uint256 voteUnit;
        uint256 spent;
        uint256 revealed;
        bool finalized;
        Vote[] votes;
        uint256[] votesPerCandidates;
    }

    IVuno private _vuno;
    address private _voteSigner;
    mapping(uint256 tokenId => mapping(uint256 pollId => Poll)) private _polls;
    mapping(bytes32 hash => bool) private _usedHashes;

    function initialize(address tokenAddress, address voteSignerAddress) external initializer {
        _grantRole(DEFAULT_ADMIN_ROLE, msg.sender);
        _grantRole(OPERATOR_ROLE, msg.sender);
        _vuno = IVuno(tokenAddress);
        _setVoteSigner(voteSignerAddress);
    }

    function setVoteSignerAddress(address addr) external onlyRole(OPERATOR_ROLE) {
        _setVoteSigner(addr);
    }

    function createPoll(
        uint256 tokenId_,
        uint256 pollId_,
        string memory title_,
        string[] memory candidates_,
        uint256 startAt_,
        uint256 due_,
        uint256 minimumToken_,
        uint256 voteUnit_
    ) external onlyRole(OPERATOR_ROLE) {
        Poll storage poll = _polls[tokenId_][pollId_];
        require(poll.due == 0, ERROR_POLL_ALREADY_EXISTS);
        require(candidates_.length > 0, ERROR_INVALID_CANDIDATES_LENGTH);
        require(startAt_ > 0, ERROR_INVALID_START_AT);
        require(due_ > startAt_, ERROR_INVALID_DUE);
        require(minimumToken_ > 0, ERROR_INVALID_MINIMUM_TOKEN);
        require(voteUnit_ > 0, ERROR_INVALID_TOKEN_UNIT);
        poll.title = title_;
        poll.candidates = candidates_;
        poll.startAt = startAt_;
        poll.due = due_;
        poll.minimumToken = minimumToken_;
        poll.voteUnit = voteUnit_;
        poll.votesPerCandidates = new uint256[](candidates_.length);
        emit PollCreated(tokenId_, pollId_);
    }

    function onERC1155Received(
        address operator,
        address from,
        uint256 tokenId,
        uint256 value,
        bytes memory data
    ) external returns (bytes4) {
        _vote(from, tokenId, value, data);
        return this.onERC1155Received.selector;
    }

    /// `data` holds one vote for each token id.
    function onERC1155BatchReceived(
        address operator,
        address from,
        uint256[] memory tokenIds,
        uint256[] memory values,
        bytes memory data
    ) external returns (bytes4) {
        require(data.length > 0, ERROR_EMPTY_CALLDATA);
        bytes[] memory votes = abi.decode(data, (bytes[]));
        for (uint256 i = 0; i < tokenIds.length; ++i) {
            _vote(from, tokenIds[i], values[i], votes[i]);
        }
        return this.onERC1155BatchReceived.selector;
    }

    function reveal(
        uint256 tokenId,
        uint256 pollId,
        RevealData[] memory data,
        uint256 offset
    ) external onlyRole(OPERATOR_ROLE) {
        Poll storage poll = _existing(tokenId, pollId);
        require(block.timestamp >= poll.due, ERROR_NOT_IN_PROGRESS);
        require(poll.revealed < poll.votes.length, ERROR_ALL_VOTES_REVEALED);
        require(offset == poll.revealed, ERROR_INVALID_OFFSET);
        require(offset + data.length <= poll.votes.length, ERROR_INVALID_REVEAL_DATA);
        for (uint256 i = 0; i < data.length; ++i) {
            Vote storage vote = poll.votes[offset + i];
            require(
                data[i].votedCandidateId < poll.candidates.length &&
                    keccak256(abi.encode(data[i].votedCandidateId, data[i].salt)) == vote.hash,
                ERROR_INVALID_REVEAL_DATA
            );
            poll.votesPerCandidates[data[i].votedCandidateId] += vote.tokenAmount;
        }
        poll.revealed += data.length;
        emit Revealed(tokenId, pollId, data.length, poll.votes.length - poll.revealed);
    }

    function finalize(uint256 tokenId, uint256 pollId) external onlyRole(OPERATOR_ROLE) {
        Poll storage poll = _existing(tokenId, pollId);
        require(block.timestamp >= poll.due, ERROR_NOT_IN_PROGRESS);
        require(!poll.finalized, ERROR_POLL_ALREADY_FINALIZED);
        require(poll.revealed == poll.votes.length, ERROR_NOT_ALL_VOTES_REVEALED);
        poll.finalized = true;
        _vuno.burn(address(this), tokenId, poll.spent);
        emit Finalized(tokenId, pollId, poll.spent);
    }

    function candidates(uint256 tokenId, uint256 pollId) external view returns (string[] memory) {
        return _existing(tokenId, pollId).candidates;
    }

    function remainingVotesCount(uint256 tokenId, uint256 pollId) external view returns (uint256) {
        Poll storage poll = _existing(tokenId, pollId);
        return poll.votes.length - poll.revealed;
    }

    function totalVotesCount(uint256 tokenId, uint256 pollId) external view returns (uint256) {
        return _existing(tokenId, pollId).votes.length;
    }

    function votesPerCandidates(uint256 tokenId, uint256 pollId) external view returns (uint256[] memory) {
        return _existing(tokenId, pollId).votesPerCandidates;
    }

    function voteSignerAddress() external view returns (address) {
        return _voteSigner;
    }

    /// Lets the vote signer check that it signs the way the contract reads.
    function recoverTest(bytes32 hash, bytes memory signature) external pure returns (address) {
        return _recover(hash, signature);
    }

    function supportsInterface(bytes4 interfaceId) public view override(AccessControl, IERC165) returns (bool) {
        // The receiver functions are those of IERC1155Receiver.
        return
            interfaceId == (this.onERC1155Received.selector ^ this.onERC1155BatchReceived.selector) ||
            super.supportsInterface(interfaceId);
    }

    function _vote(address from, uint256 tokenId, uint256 value, bytes memory data) private {
        require(msg.sender == address(_vuno) && from != address(0), ERROR_INVALID_FROM_ADDRESS);
        require(data.length > 0, ERROR_EMPTY_CALLDATA);
        (uint256 pollId, bytes32 hash, bytes memory signature) = abi.decode(data, (uint256, bytes32, bytes));
        Poll storage poll = _existing(tokenId, pollId);
        require(block.timestamp >= poll.startAt && block.timestamp < poll.due, ERROR_NOT_IN_PROGRESS);
        require(value >= poll.minimumToken, ERROR_INSUFFICIENT_TOKEN_AMOUNT);
        require(value % poll.voteUnit == 0, ERROR_INVALID_TOKEN_UNIT);
        require(!_usedHashes[hash], ERROR_VOTE_HASH_CANNOT_BE_REPLAYED);
        bytes32 signedHash = keccak256(abi.encode(from, tokenId, pollId, value, hash));
        require(_recover(signedHash, signature) == _voteSigner, ERROR_VOTE_SIGNER_INVALID_SIGNATURE);
        _usedHashes[hash] = true;
        poll.spent += value;
        poll.votes.push(Vote(hash, value));
        emit Voted(tokenId, pollId, from, value, hash);
    }

    function _existing(uint256 tokenId, uint256 pollId) private view returns (Poll storage poll) {
        poll = _polls[tokenId][pollId];
        require(poll.due > 0, ERROR_POLL_NOT_EXISTS);
    }

    function _recover(bytes32 hash, bytes memory signature) private pure returns (address) {
        return ECDSA.recover(MessageHashUtils.toEthSignedMessageHash(hash), signature);
    }

    function _setVoteSigner(address addr) private {
        require(addr != address(0), ERROR_INVALID_VOTE_SIGNER_ADDRESS);
        _voteSigner = addr;
    }

    function _authorizeUpgrade(address) internal override onlyRole(DEFAULT_ADMIN_ROLE) {}
}
