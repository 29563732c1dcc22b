using System.Collections;
using System.Collections.Generic;
using System.Linq;
using Client.Entities.ActivityLauncher;
using Client.Learning;
using GameWorld.Learning.Core;
using Velmont.Curriculum.Data.Objects;

namespace Client.Activities.Activities2D;

/// <summary>The main loop of a 2D game that is started with a list of words. Most games use the pictures and recordings of these words.</summary>
public abstract class WordGame<TActivityScene>(
    WordListActivityData activityData, ActivitySequence activity, ILearningElementTracker? learningElementTracker = null)
    : ActivityMainLoop2D<TActivityScene, GenericActivityAssetLoader<WordListActivityData>, WordListActivityData>(
        activityData, activity, learningElementTracker)
    where TActivityScene : ActivityScene2D, new()
{
    /// <summary>The words of the game, without repetitions.</summary>
    protected List<CurriculumWord> Words => field ??= [.. (ActivityData.CurriculumWords ?? []).OfType<CurriculumWord>().Distinct()];

    /// <summary>The words that the game can offer beside each other.</summary>
    protected List<CurriculumWord> Choices => field ??= SimilarWords.LeaveOut(Words, FewestChoices);

    /// <summary>Similar words stay in <see cref="Choices"/> if it would otherwise have fewer words than this.</summary>
    protected virtual int FewestChoices => 2;

    /// <summary>Loads the pictures and recordings of all words.</summary>
    protected IEnumerator LoadWords()
    {
        if (Words.Count > 0)
            yield return AssetLoader.LoadWords();
    }

    /// <summary>Sets a result with one question more than were answered. A result without a mistake could also win a mystery box.</summary>
    protected void SetResultWithoutMysteryBox(int correctAnswers) => SetResult(correctAnswers, correctAnswers + 1);

    protected WordAssets AssetsOf(CurriculumWord word) => AssetLoader.Get<WordAssets>(word)!;
}
