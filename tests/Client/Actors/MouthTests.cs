using System;
using System.Collections;
using Client.Activities.Common.UITutorial;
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
        tutor.NewCoroutine(() => tutor.Play(new MonkeyScriptData(1, "", "", "Firework_2S_C_AD", [], move)));
        MouthWatch.AssertSpeaks(this, tutor.MonkeyAnimator.SceneObject);

        void Run(Func<IEnumerator> routine)
        {
            var run = tutor.NewCoroutine(routine);
            Until(() => run.IsDeleted);
        }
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
