/*
 * Checks two pure functions at their limits: the pitch of the robot's voice and its reaction to a
 * speech score.
 */
using System;
using System.Linq;
using Client.Activities.RobotTalk;
using Tests.Support;
using Xunit;

namespace Tests.RobotTalk;

public sealed class RobotReactionTests : FlowTestBase
{
    [Fact]
    public void RobotVoicePitchIsNormalAroundTheMiddleOfTheLever() =>
        Assert.Equal([0.5f, 1, 1, 1, 2], new[] { 0, 0.35f, 0.5f, 0.65f, 1 }.Select(static level => MathF.Round(RobotBody.PitchAt(level), 3)));

    /// <summary>
    /// Each limit belongs to the better reaction: 0.25 is already good and 0.5 already great.
    /// </summary>
    [Theory]
    [InlineData(0.2499f, RobotDisplay.Reaction.Bad)]
    [InlineData(0.25f, RobotDisplay.Reaction.Good)]
    [InlineData(0.49f, RobotDisplay.Reaction.Good)]
    [InlineData(0.5f, RobotDisplay.Reaction.Great)]
    public void RobotDisplayReactsToTheSpeechScore(float score, RobotDisplay.Reaction reaction) =>
        Assert.Equal(reaction, RobotDisplay.GetReaction(score));
}
