using System.Collections;
using System.Collections.Generic;
using System.Linq;
using Client.Entities.ActivityLauncher;
using Client.Learning;
using GameWorld.Learning.Core;
using Velmont.Curriculum.Data.Objects;

namespace Client.Activities.Activities2D;

/// <summary>A flat game with the pictures and sounds of a list of words. It keeps no results for single words.</summary>
public abstract class WordGame<TActivityScene>(
    WordListActivityData activityData, ActivitySequence activity, ILearningElementTracker? learningElementTracker = null)
    : ActivityMainLoop2D<TActivityScene, GenericActivityAssetLoader<WordListActivityData>, WordListActivityData>(
        activityData, activity, learningElementTracker)
    where TActivityScene : ActivityScene2D, new()
{
    /// <summary>Each word once, however often the list names it.</summary>
    protected List<CurriculumWord> Words => field ??= [.. (ActivityData.CurriculumWords ?? []).OfType<CurriculumWord>().Distinct()];

    /// <summary>Loads picture and sound of all words, if there are any.</summary>
    protected IEnumerator LoadWords()
    {
        if (Words.Count > 0)
            yield return AssetLoader.LoadWords();
    }

    protected WordAssets AssetsOf(CurriculumWord word) => AssetLoader.Get<WordAssets>(word)!;
}
