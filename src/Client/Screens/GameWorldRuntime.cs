using System.Collections;
using Client.Account;
using Client.Activities;
using Client.Areas;
using Client.Areas.Transitions;
using Client.Character;
using Client.Learning;
using Client.NPCs;
using Client.Physicals;
using Client.Screens.BedroomCustomisation;
using Client.Screens.Common;
using Client.Sequences.EndGameReward;
using Client.StickerBook;
using Client.TeacherPlatform;
using GameWorld.Core;
using GameWorld.Learning.Core;
using GameWorld.Progression.Core;
using Tech.Engine;
using Tech.Flow;
using Tech.Speech.Recognizers.Sphinx;

namespace Client.Screens;

/// <summary>The root screen of the World edition. It owns everything that outlives a change of area.</summary>
public sealed class GameWorldRuntime : Screen, IApplicationRuntime
{
    public GameWorldRuntime() => RuntimeInstance.SetRuntime(this);

    /// <summary>The child's avatar, for code that runs only while the world exists.</summary>
    public static Player Player => PlayerOrNull!;

    /// <summary>The child's avatar. It is null before <see cref="CreatePhysicals"/>, after the avatar has been deleted, and always in the classroom.</summary>
    public static Player? PlayerOrNull { get; private set; }

    public override bool ShouldShowLoadingIcon => false;

    public override bool ManagerCheck => false;

    public Transient LoadingTransient => Loading;

    /// <summary>Loads the child's learning data and stickers, determines the current level, and starts to track the session.</summary>
    public static void InitialiseGameWorldProgression()
    {
        var learning = AdaptiveLearning.Initialise(CollectionManager.CurriculumObjects, Pellora.WorldService!.LearningData);
        var progression = GameWorldProgression.Initialise(LevelsFactory.Create()).Progression;
        progression.OnAllLevelsCleared += EndGameRewardSequenceManager.StartSequence;
        progression.Start();
        progression.Next(learning);
        SessionProgressionTracker.StartTracking();
        PlayerStickerTracker.Initialise();
    }

    public void InstantiatePhysicals()
    {
        CommonUI.InstantiateMaster();
        Player.Instantiate();
    }

    public override void HandleInput() => PlayerOrNull?.HandleInput();

    public IEnumerator Destroy(bool logout)
    {
        RuntimeInstance.Runtime?.DestroyAll(destroyTransients: true);
        yield break;
    }

    protected override IEnumerator LoadAllContent()
    {
        yield return TransitionHelper.Prepare(this);
        ActivityManager.Initialize();
        yield return StudentCustomizer.Initialize(this);

        BedroomCustomisationData.Initialise();
        PlayerOutfitsOwn.Initialize(Pellora.WorldService!.OwnedOutfits);
        yield return new SphinxRecognizer().Loading;

        InitialiseGameWorldProgression();
        yield return base.LoadAllContent();
        yield return Player.SyncOutfit();
        yield return AreaManager.Instance!.CreateWorldArea();
    }

    protected override void CreatePhysicals()
    {
        Shadow.Initialize(this);
        NPCInteractableEffect.Initialize(this);
        var player = new Player(this);
        PlayerOrNull = player;
        player.Deleted += _ =>
        {
            if (PlayerOrNull == player)
                PlayerOrNull = null;
        };
        CommonUIGameWorld.Initialize(this);
        YesNoPrompt.Initialize(this);
        QuestMarker.Initialize(this);
    }
}
