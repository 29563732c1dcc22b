/*
 * Shows one answer on a sign that grows into view and shrinks away again. Prepare makes a master
 * and Spawn clones it, while the learning category of the answers selects both the prefab and the
 * layout bound to it. After instantiation a sign waits inactive and tiny until PresentContent
 * switches it on, and Hide takes it back to that state.
 */
using System.Numerics;
using Client.EditorWorldData;
using Client.Layouts.Activities.MushroomCollector.Physicals.AnswerSignNormal;
using Client.Layouts.Activities.MushroomCollector.Physicals.AnswerSignSquare;
using Client.Layouts.Activities.MushroomCollector.Physicals.AnswerSignWide;
using GameEngine;
using Tech.Flow;
using Velmont.Curriculum.Data.Objects;

namespace Client.Activities.MushroomCollector.Physicals;

/// <summary>The sign of a bed, with one answer. A tap on it sends the child there.</summary>
public sealed class Signpost : MultiContentSign
{
    private const float PopSeconds = 0.8f;

    private static readonly Vector3 Tiny = new(0.01f);

    private Signpost(MushroomActivity activity) : base(activity) =>
        SetContentType(activity.ActivityData.QuestionCategory, activity.ActivityData.AnswerCategory, center: false);

    /// <summary>The middle of the answer, at which tutorials point.</summary>
    public SceneObject TutorialSceneObject { get; private set; } = null!;

    /// <summary>
    /// Each category with a prefab here needs its matching case in BindLayout, which wraps the
    /// created object in that prefab's layout class. Other categories, such as Speech, give null.
    /// </summary>
    public override object? PrefabKey => LearningCategory switch
    {
        LearningCategory.Reading => Activity.ActivityVariant.AnswerSignNormal,
        LearningCategory.TextStructure => Activity.ActivityVariant.AnswerSignWide,
        LearningCategory.Image => Activity.ActivityVariant.AnswerSignSquare,
        _ => null,
    };

    public override bool InteractAtDistance => true;

    public override bool InteractionRequiresTapRelease => true;

    /// <summary>Creates the master, which loads with the activity.</summary>
    public static void Prepare(MushroomActivity activity) => _ = new Signpost(activity);

    public static Signpost Spawn(MushroomActivity activity, RuntimeObject objectData) => activity.CloneMaster<Signpost>(objectData);

    public override void PresentContent(CurriculumWord word, ActivityAssetLoader<MushroomActivityData> assetContainer)
    {
        // Switching on comes before the tween, so that the growth from tiny to original size is
        // visible.
        SetActive(true);
        PopTo(OriginalScale);
        base.PresentContent(word, assetContainer);
    }

    public void Hide()
    {
        // An inactive sign is left alone, so a repeated call after it has gone does nothing.
        // Deactivation hangs on the end of the tween, since doing it at once would hide the
        // shrinking.
        if (IsActive)
            PopTo(Tiny).Deleted += _ => SetActive(false);
    }

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        BindLayout();
        SetActive(false);
        LocalScale = Tiny;
    }

    /// <summary>
    /// Hands the base class the text or picture that PresentContent fills later, so it has to run
    /// before any content is shown.
    /// </summary>
    private void BindLayout()
    {
        switch (LearningCategory)
        {
            case LearningCategory.Reading:
                var normal = new AnswerSignNormalLayout(SceneObject);
                Bind(normal.Text);
                TutorialSceneObject = normal.TutorialPosition;
                break;
            case LearningCategory.TextStructure:
                var wide = new AnswerSignWideLayout(SceneObject);
                Bind(wide.Text);
                TutorialSceneObject = wide.TutorialPosition;
                break;
            case LearningCategory.Image:
                var square = new AnswerSignSquareLayout(SceneObject);
                Bind(square.Picture);
                TutorialSceneObject = square.TutorialPosition;
                break;
        }
    }

    private Transient PopTo(Vector3 size) => this.ScaleTo(size, PopSeconds, Glidex.EaseType.easeOutBounce);
}
