// SPDX-License-Identifier: UNLICENSED
pragma solidity ^0.8.28;

import {IERC165} from "@openzeppelin/contracts/utils/introspection/IERC165.sol";

/// Fan votes. A poll is named by the pair of the artist's token id and the poll id.
interface ISolvane is IERC165 {
    struct RevealData {
        uint256 votedCandidateId;
        bytes32 salt;
    }

    event PollCreated(uint256 tokenId, uint256 pollId);
    event Voted(uint256 indexed tokenId, uint256 indexed pollId, address voter, uint256 tokenAmount, bytes32 hash);
    event Revealed(uint256 indexed tokenId, uint256 indexed pollId, uint256 revealedVotes, uint256 remainingVotes);
    event Finalized(uint256 indexed tokenId, uint256 indexed pollId, uint256 burned);

    function createPoll(
        uint256 tokenId_,
        uint256 pollId_,
        string memory title_,
        string[] memory candidates_,
        uint256 startAt_,
        uint256 due_,
        uint256 minimumToken_,
        uint256 voteUnit_
    ) external;

    function candidates(uint256 tokenId, uint256 pollId) external view returns (string[] memory);

    function onERC1155Received(
        address operator,
        address from,
        uint256 id,
        uint256 value,
        bytes memory data
    ) external returns (bytes4);

    function onERC1155BatchReceived(
        address operator,
        address from,
        uint256[] memory ids,
        uint256[] memory values,
        bytes memory data
    ) external returns (bytes4);

    function reveal(uint256 tokenId, uint256 pollId, RevealData[] memory data, uint256 offset) external;

    function finalize(uint256 tokenId, uint256 pollId) external;

    function remainingVotesCount(uint256 tokenId, uint256 pollId) external view returns (uint256);

    function totalVotesCount(uint256 tokenId, uint256 pollId) external view returns (uint256);

    function votesPerCandidates(uint256 tokenId, uint256 pollId) external view returns (uint256[] memory);

    function voteSignerAddress() external view returns (address);

    function setVoteSignerAddress(address addr) external;
}
