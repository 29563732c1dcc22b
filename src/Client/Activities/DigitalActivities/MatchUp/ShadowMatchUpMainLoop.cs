using System.Collections;
using System.Linq;
using Client.Activities.Activities2D;
using Client.Activities.DigitalActivities.Common.Physicals;
using Client.Entities.ActivityLauncher;
using GameEngine;
using GameWorld.Learning.Core;
using Tech.Engine;
using Tech.General;
using Backgrounds = Client.Assets.Activities.DigitalActivities.MatchMaster.UI;
using Materials = Client.Assets.Activities.DigitalActivities.ShadowMatchUp.Materials;
using Templates = Client.Assets.Activities.DigitalActivities.ShadowMatchUp.Physicals;

namespace Client.Activities.DigitalActivities.MatchUp;

/// <summary>A game in which each picture is dragged onto its shadow.</summary>
public class ShadowMatchUpMainLoop : WordGame<ShadowMatchUpScene>
{
    private const int RowCount = 2;
    private const int ColumnCount = 2;
    private const float CellSize = 1.4f;

    /// <summary>The sorting order of the pictures in the grid, over which the loose tiles are dragged.</summary>
    private const int GridOrder = 1;

    private Material _shadowMaterial = null!;

    /// <param name="learningElementRegister">Not used: the game records no results for single words.</param>
    public ShadowMatchUpMainLoop(WordListActivityData activityData, ActivitySequence activitySequence, ILearningElementTracker? learningElementRegister)
        : base(activityData, activitySequence)
    {
    }

    public MatchUpBoard Board { get; private set; } = null!;

    protected virtual string Title => "Shadow Match Up";

    protected virtual object ReadyScreenPrefabAssetKey => Templates.ReadyScreenShadowMatch;

    /// <summary>Returns a random background for a matching game.</summary>
    public static object GetRandomBackground() => Rand.RandomEnumVal(exclude: [Backgrounds.TileBlank]);

    protected override void CreatePhysicals() => Board = new MatchUpBoard(this, ReadyScreenPrefabAssetKey);

    protected override IEnumerator LoadAllContent()
    {
        yield return LoadWords();
        var shadow = Asset.LoadAsync<Material>(Materials.ShadowMaterial, this);
        yield return shadow;
        _shadowMaterial = shadow.Value;
        yield return base.LoadAllContent();
        yield return Board.Load(ActivityScene);
    }

    protected override IEnumerator RunActivityInternal()
    {
        yield return base.RunActivityInternal();
        yield return DisplayReadyScreen();
        Board.Open(Title, RowCount, CellSize);
        foreach (var (index, word) in Rand.RandomItem(Choices, RowCount * ColumnCount).Index())
        {
            var (tile, loose) = Board.AddPair();
            foreach (var each in new[] { tile, loose })
            {
                each.SceneObjectName = "darkPhys" + index;
                each.SetWord(AssetsOf(word));
                PrepareVocabPhysical(each, isStaticType: each == tile);

                // The dragged tile is a candidate too, so a release over empty space counts as a wrong drop.
                Board.DropCandidates.Add(each);
            }
        }

        yield return Board.Play(PrepareNextPhysical, FoundCorrectItem);
    }

    /// <summary>Shows the ready screen, and waits until the class is ready.</summary>
    protected virtual IEnumerator DisplayReadyScreen()
    {
        yield return Board.ReadyScreen.Open(ActivitySequence);
    }

    /// <summary>Sets the look of a new tile.</summary>
    /// <param name="isStaticType">Whether the tile belongs to the grid. Otherwise it is dragged.</param>
    protected virtual void PrepareVocabPhysical(VocabPhysical physical, bool isStaticType)
    {
        if (!isStaticType)
            return;
        physical.Layout.SpriteRenderer.SortingOrder = GridOrder;
        ObscurePicture(physical);
    }

    /// <summary>Turns the picture of a new grid tile into its shadow.</summary>
    protected virtual void ObscurePicture(VocabPhysical gridTile) => gridTile.Layout.SpriteRenderer.SharedMaterial = _shadowMaterial;

    /// <summary>Called when the next loose tile has appeared.</summary>
    protected virtual void PrepareNextPhysical(VocabPhysical physical)
    {
    }

    /// <summary>Called after a correct drop. Hides the shadow, which the picture replaces.</summary>
    /// <param name="answerItem">The loose tile.</param>
    /// <param name="incorrectItem">The grid tile on which it lies.</param>
    protected virtual void FoundCorrectItem(VocabPhysical answerItem, VocabPhysical incorrectItem) =>
        incorrectItem.Layout.SpriteRenderer.Enabled = false;
}
