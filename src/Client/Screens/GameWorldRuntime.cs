using System.Collections;
using Client.Account;
using Client.Learning;
using Client.Screens.BedroomCustomisation;
using Client.StickerBook;
using Client.TeacherPlatform;
using GameWorld.Core;
using GameWorld.Learning.Core;
using GameWorld.Progression.Core;
using Tech.Engine;
using Tech.Flow;

namespace Client.Screens;

/// <summary>The runtime of the World edition. So far the world is a plaza on which somebody waves.</summary>
public sealed class GameWorldRuntime : Screen, IApplicationRuntime
{
    public GameWorldRuntime() => RuntimeInstance.SetRuntime(this);

    public override bool ShouldShowLoadingIcon => false;

    public override bool ManagerCheck => false;

    public Transient LoadingTransient => Loading;

    /// <summary>Reads what the child has learnt, and finds from that the level that it is on.</summary>
    public static void InitialiseGameWorldProgression()
    {
        var learning = AdaptiveLearning.Initialise(CollectionManager.CurriculumObjects, Pellora.WorldService!.LearningData);
        var progression = GameWorldProgression.Initialise(LevelsFactory.Create()).Progression;
        progression.Start();
        progression.Next(learning);
        SessionProgressionTracker.StartTracking();
        PlayerStickerTracker.Initialise();
    }

    public void InstantiatePhysicals() => AddSceneObject(FirstPicture.Build());

    public IEnumerator Destroy(bool logout)
    {
        RuntimeInstance.Runtime?.DestroyAll(destroyTransients: true);
        yield break;
    }

    protected override IEnumerator LoadAllContent()
    {
        BedroomCustomisationData.Initialise();
        InitialiseGameWorldProgression();
        yield return base.LoadAllContent();
    }

    protected override void CreatePhysicals()
    {
    }
}
