/*
 * Tests how AdaptiveLearning turns stored points into progress, mastery and lists of elements,
 * where an element is one word in one category. Each test fills the store of the base class first
 * and then calls Load, which reads the records into a new model. In the expected names, 0 is
 * reading and 1 is listening.
 */
using System.Collections.Generic;
using GameWorld.Learning.Core;
using Xunit;

namespace Tests.Learning;

public sealed class AdaptiveLearningTests : LearningTestBase
{
    /// <summary>
    /// Each category counts for at most three points out of six: 7 and 0 give 3/6, and 9 and 4 give
    /// 6/6, which alone is mastery.
    /// </summary>
    [Theory]
    [InlineData(0, 0, 0, false)]
    [InlineData(3, 0, 3, false)]
    [InlineData(7, 0, 3, false)]
    [InlineData(2, 3, 5, false)]
    [InlineData(3, 3, 6, true)]
    [InlineData(9, 4, 6, true)]
    public void WordIsMasteredAfterThreeRightAnswersInEachCategory(int reading, int listening, int sixths, bool isMastered)
    {
        StoreAnswers("a", reading, listening);
        var learning = Load();
        Assert.Equal(sixths / 6f, learning.GetWordProgress("a"), 4);
        Assert.Equal(isMastered, learning.ElementIsMastered("a"));
    }

    [Fact]
    public void LearningResultsReachTheLearningJourneyAfterTheNextStart()
    {
        var learning = Load();
        List<(bool, int)> results = [];
        // The handler reads the points after the update: 1, 1, 2, so a wrong answer at 1 takes
        // nothing away.
        learning.ResultRegistered += (id, category, isRight) => results.Add((isRight, learning.GetLearningElement(id, category).Points));
        foreach (var isRight in new[] { true, false, true })
            learning.RegisterResult("a", Listening, isRight);

        Assert.Equal([(true, 1), (false, 1), (true, 2)], results);
        // The journey keeps the state of the last Load, so it shows the new points only after the
        // next one.
        Assert.Equal(0, AdaptiveLearning.GetLearningJourneyInstance().GetWordProgress("a"));
        Assert.Equal(2, Load().GetLearningElement("a", Listening).Points);
        Assert.Equal(2, AdaptiveLearning.GetLearningJourneyInstance().GetLearningElement("a", Listening).Points);
    }

    [Fact]
    public void AdaptiveLearningUsesTheLastStoredRecordAndIgnoresUnknownWords()
    {
        // Stores records for "a" and for "?", which the curriculum lacks. The later record of "a"
        // then replaces 2 with 1.
        StoreAnswers("a?", reading: 2);
        StoreAnswers("a", reading: 1);
        Assert.Equal(1, Load().GetLearningElement("a", Reading).Points);
    }

    [Fact]
    public void AdaptiveLearningFindsElementsByCategoryAndMastery()
    {
        StoreAnswers("a", reading: 3, listening: 0);
        StoreAnswers("c", reading: 1, listening: 2);
        var learning = Load();
        List<LearningElement> b0 = [learning.GetLearningElement("b", Reading)];

        // The first list follows the order of the IDs. A null category means both, without the
        // mastered a0 and the excluded b0. The third list goes by falling points, c1 with 2 and c0
        // with 1, and names a1 once although "a" is given twice. The last one admits mastered
        // elements.
        Assert.Equal("b1 a1", Names(learning.GetLearningElements(Ids("ba"), Listening, [])));
        Assert.Equal("a1 b1", Names(learning.GetNonMasteredLearningElements(Ids("ab"), null, b0)));
        Assert.Equal("c1 c0 a1 b1", Names(learning.GetExtraNonMasteredLearningElements(9, Ids("abca"), b0)));
        Assert.Equal("a0 a1 b1", Names(learning.GetExtraLearningElements(3, b0)));
    }

    [Fact]
    public void LearningElementsAreGroupedOnlyByCategoriesThatTheyHave()
    {
        var learning = Load();
        List<LearningElement> elements = [learning.GetLearningElement("a", Reading), learning.GetLearningElement("b", Reading)];
        Assert.Equal(["a0 b0"], LearningElement.GroupByCategories(elements, [Listening, Reading]).ConvertAll(Names));
    }
}
