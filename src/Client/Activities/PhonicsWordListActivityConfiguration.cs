using System;
using System.Collections.Generic;
using System.Linq;
using Client.Entities.ActivityLauncher;
using GameWorld.Learning.Core;

namespace Client.Activities;

/// <summary>The base configuration of activities about the sounds in words. By default it emphasises the first sound of each word.</summary>
public abstract class PhonicsWordListActivityConfiguration : ActivityConfiguration
{
    public override Type ActivityDataType => typeof(PhonicsWordListActivityData);

    public override ActivityData CreateActivityData(TrackedLearningCategory learningCategory, List<LearningElement>? learningElements)
    {
        var words = WordListActivityConfiguration.WordsOf(learningCategory, learningElements);
        return new PhonicsWordListActivityData(
            words.ConvertAll(static word => new WordWithPhonicEmphasis { Word = word, Phonic = word?.Phonics is [var first, ..] ? first : null }),
            string.Join(", ", words.Select(static word => word?.Name)));
    }
}
