/*
 * Beats one monster in a fully started client and waits for the matching analytics request to
 * reach the backend driver. The driver has to exist before Start, so that the client finds it when
 * it first calls.
 */
using System;
using System.Linq;
using Client;
using Client.Activities;
using Client.Activities.Common.UITutorial;
using Client.Areas;
using Client.EntrySequence;
using Tech.General;
using Tests.Support;
using Velmont.Wrenfold.Shared.Build;
using Xunit;

namespace Tests.Monsters;

/// <summary>Tests of what the backend learns about monster games.</summary>
public sealed class MonsterReportTests : EndToEndTestBase
{
    [Fact]
    public void BeatenMonsterIsReportedToTheBackend()
    {
        var backend = Own(new BackendDriver(this));
        Start(Product.WrenfoldWorld, backend: DeploymentSettings.Current.Backend);
        GoOnUntil(static () => WrenfoldApp.State == ApplicationState.Running);
        // Set before the game starts, so that no tutorial delays the answer.
        TutorialSequence.tutorialForced = TutorialSequence.TutorialForceSetting.AlwaysOff;
        var monsters = new MonsterDriver(this);
        monsters.Start(AreaNames.Monster_Garden, LearningCategory.Reading, LearningCategory.Image);
        monsters.Answer(correct: true);
        // The key contains slashes, which may be escaped in an address, so it is unescaped before
        // the comparison.
        UntilInRealTime(() => backend.Requests.Any(static request =>
            Uri.UnescapeDataString(request.Address).EndsWith("CreateAnalyticsEvent?key=ScoreActivity/Battle/BeatenMonster", StringComparison.Ordinal)));
    }
}
