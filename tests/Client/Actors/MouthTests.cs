/*
 * Checks that mouths move with voices, for the tutor in an activity and for friends in dialogues.
 * The tutor is taken through loading, entering and playing by hand, while a friend is visited and
 * tapped like in the game. MouthWatch then judges the speaking, except in the test that swaps the
 * animator's controller and asks the animator itself.
 */
using System;
using System.Collections;
using Client.Activities.Common.UITutorial;
using Client.Physicals;
using Client.Stories;
using Tests.Stories;
using Tests.Support;
using Xunit;
using static Tests.Support.GameState;

namespace Tests.Actors;

public sealed class MouthTests : EndToEndTestBase
{
    [Theory]
    [InlineData("Overlay_Left_Hello")]
    [InlineData("Overlay_Left_Welcome")]
    [InlineData("Overlay_Left_Listen")]
    [InlineData("Overlay_Left_Idle_Talk")]
    [InlineData("Overlay_Left_Yay")]
    [InlineData("Overlay_Left_Fail")]
    [InlineData("Overlay_Bottom_Idle_Talk")]
    public void TutorsMouthFollowsHisVoiceWhateverHeDoes(string move)
    {
        Tutor.EnterHub();
        var tutor = new MonkeyTutorial(Tutor.StartActivity());
        Run(tutor.Load);
        tutor.Instantiate();
        tutor.SetMonkeyPos(new Client.Animation(move));
        Run(tutor.Enter);
        // Play is started but not awaited, because the mouth has to be watched while the line is
        // being spoken.
        tutor.NewCoroutine(() => tutor.Play(new MonkeyScriptData(1, "", "", "Firework_2S_C_AD", [], move)));
        MouthWatch.AssertSpeaks(this, tutor.MonkeyAnimator.SceneObject);

        // Steps the game until the routine has ended, so that loading is complete before
        // Instantiate and entering is complete before Play.
        void Run(Func<IEnumerator> routine)
        {
            var run = tutor.NewCoroutine(routine);
            Until(() => run.IsDeleted);
        }
    }

    [Fact]
    public void MouthGoesOnSpeakingWithAnotherAnimatorController()
    {
        var npc = new DialogueDriver(this).Visit(ActorNames.Mole).Actor;
        WorldDriver.FinishAllStories();
        Students.ExitArea();
        Tap(npc.SceneObject);
        var animator = npc.ActorController.Animator;
        Until(animator.IsSpeaking);
        var controller = animator.Controller;
        // Taking the controller away and putting it back in mid-speech must not silence the mouth.
        // The last wait of the test shows that the mouth still stops afterwards and is not stuck
        // in speech.
        animator.Controller = null;
        animator.Controller = controller;
        Wait(0.1f);
        Assert.True(animator.IsSpeaking());
        Until(() => !animator.IsSpeaking());
    }

    [Theory]
    [InlineData(ActorNames.Bulldog)]
    [InlineData(ActorNames.Stork)]
    [InlineData(ActorNames.Robot)]
    [InlineData(ActorNames.Bat)]
    [InlineData(ActorNames.Otter)]
    [InlineData(ActorNames.Mole)]
    [InlineData(ActorNames.Squirrel)]
    public void MouthsOfNpcsFollowTheirVoicesInDialogues(ActorNames name)
    {
        var npc = new DialogueDriver(this).Visit(name).Actor;
        // The first line of a story may have no voice, and other children would greet the player.
        WorldDriver.FinishAllStories();
        Students.ExitArea();
        Tap(npc.SceneObject);
        MouthWatch.AssertSpeaks(this, npc.SceneObject);
    }
}
