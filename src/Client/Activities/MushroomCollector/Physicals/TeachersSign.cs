using Client.Layouts.Activities.MushroomCollector.Physicals.QuestionSignNormal;
using Client.Layouts.Activities.MushroomCollector.Physicals.QuestionSignSquare;
using Client.Layouts.Activities.MushroomCollector.Physicals.QuestionSignWide;
using Client.Physicals;

namespace Client.Activities.MushroomCollector.Physicals;

/// <summary>The question: a board in the squirrel's hands, or only a voice that says the word again and again.</summary>
public sealed class TeachersSign : MultiContentSign
{
    public TeachersSign(MushroomActivity activity) : base(activity) =>
        SetContentType(activity.ActivityData.QuestionCategory, activity.ActivityData.AnswerCategory, center: true);

    /// <summary>The template of the board; null for a spoken word, which has none.</summary>
    public override object? PrefabKey => LearningCategory switch
    {
        LearningCategory.Reading => Activity.ActivityVariant.QuestionSignNormal,
        LearningCategory.Image => Activity.ActivityVariant.QuestionSignSquare,
        LearningCategory.TextStructure or LearningCategory.SpeechStructure => Activity.ActivityVariant.QuestionSignWide,
        _ => null,
    };

    /// <summary>Puts the sign into the teacher's hand.</summary>
    public void InstantiateObjects(Actor teacherActor)
    {
        Instantiate();
        SetParentAndReset(teacherActor.PropBone);
    }

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        switch (LearningCategory)
        {
            case LearningCategory.Reading:
                Bind(new QuestionSignNormalLayout(SceneObject).Text);
                break;
            case LearningCategory.TextStructure:
                Bind(new QuestionSignWideLayout(SceneObject).Text);
                break;
            case LearningCategory.Image:
                Bind(new QuestionSignSquareLayout(SceneObject).Picture);
                break;
        }
    }
}
