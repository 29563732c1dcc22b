using System.Collections;
using System.Globalization;
using Client.Assets.Screens.ParentDashboard_;
using Client.Layouts.Screens.ParentDashboard.LearningProgression.LearningElementRow;
using Client.Learning;
using Client.TeacherPlatform;
using GameEngine;
using Tech.Engine;
using Tech.Engine.Utility;
using Tech.Flow;
using Velmont.Curriculum.Data.Objects;

namespace Client.ParentDashboard;

/// <summary>A row in the list of learning progress: a word, with a bar that shows how well the child knows it.</summary>
public sealed class LearningElementRow(Scope scope) : Physical(scope), IPoolable
{
    private static readonly Color AlternateColour = Color.FromHex("#ECEBF5");

    private LearningElementRowLayout _layout = null!;
    private Coroutine? _pictureLoad;

    public override object PrefabKey => LearningProgression.LearningElementRow;

    /// <summary>Fills the row.</summary>
    /// <param name="name">The word.</param>
    /// <param name="progress">The child's progress with the word, from 0 to 1.</param>
    /// <param name="showAlternateBackColor">Whether the row is shaded, as every second row is.</param>
    /// <param name="showHeaderMask">Whether to round the upper corners, for the first row.</param>
    /// <param name="showFooterMask">Whether to round the lower corners, for the last row.</param>
    public void SetLearningElementData(string name, float progress, bool showAlternateBackColor, bool showHeaderMask, bool showFooterMask)
    {
        _layout.LearningElementText.Text = name;
        _layout.LearningElementProgressText.Text = progress.ToString("0%", CultureInfo.InvariantCulture);
        _layout.ProgressMaskImage.FillAmount = progress;
        _layout.HorizLayoutGroupImage.Color = showAlternateBackColor ? AlternateColour : Color.White;
        _layout.CorneringMaskImage.Enabled = showHeaderMask || showFooterMask;
        _layout.CorneringMaskImage.Sprite = Scope.Assets.Get<Sprite>(showHeaderMask ? Redesign.ListingsMaskTop : Redesign.ListingsMaskBottom);
    }

    /// <summary>Loads and shows the word's picture, for parents who know no English.</summary>
    public void ShowPicture(CurriculumWord word)
    {
        if (CurriculumAssetMap.ContainsId(word.ID))
            _pictureLoad = NewCoroutine(Load);

        IEnumerator Load()
        {
            var mapping = CurriculumAssetMap.LoadMappingData<CurriculumWordAssetMapping>(word.ID, scope: null);
            yield return mapping;
            // Without an owner, the picture can be freed as soon as the row no longer shows it.
            var picture = Asset.LoadAsyncUnmanaged<Texture>(mapping.Value.TexturePath);
            yield return picture;
            _layout.Picture.Sprite = picture.Value.CreateSprite();
        }
    }

    public void ReleasedFromPool() => Transform.MoveToLast();

    public void ReturnedToPool()
    {
        _pictureLoad?.Delete();
        _layout.Picture.Sprite = null;
        _layout.LearningElementText.Text = "";
    }

    protected override IEnumerator LoadInternal()
    {
        yield return new Barrier(LoadAsync<Sprite>(Redesign.ListingsMaskTop), LoadAsync<Sprite>(Redesign.ListingsMaskBottom));
    }

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        _layout = new LearningElementRowLayout(SceneObject);
    }
}
