/*
 * Checks which category and words ActivityLauncherManager selects for an activity with given
 * requirements. The constructor loads a curriculum of three nouns, one verb and one sentence and
 * starts AdaptiveLearning with it. Select and SelectFrom turn word IDs into candidates, wait for
 * the selection and write it as a short text such as "ReadUnderstandWord: cat dog". The expected
 * texts depend on this setup: the sentence and the recording cover the cat alone, and the pig is
 * possible but not among the usual candidates.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using Client;
using Client.CurriculumObjects;
using Client.Entities.ActivityLauncher;
using Client.Entities.ActivityLauncher.Requirements;
using Client.Learning;
using Client.TeacherPlatform;
using GameEngine;
using GameWorld.Learning.Core;
using Velmont.Curriculum.Data;
using Velmont.Curriculum.Data.Documents;
using Velmont.Curriculum.Data.Objects;
using Velmont.Curriculum.Data.Translatables;
using Xunit;
using Narrator = Client.Assets.Activities.VoiceOver.Narrator;

namespace Tests.Curriculum;

/// <summary>Tests of the words that are selected for an activity.</summary>
public sealed class LearningContentTests : CurriculumTestBase
{
    private static readonly RequirePartOfSpeech Nouns = new(PartOfSpeech.Noun);
    /// <summary>
    /// Either category satisfies this requirement, but the selection must then stay within one of
    /// them.
    /// </summary>
    private static readonly RequireLearningCategory EitherCategory =
        new(TrackedLearningCategory.ListenUnderstandWord, TrackedLearningCategory.ReadUnderstandWord);

    private readonly CurriculumWordDocument _run = Word("run", PartOfSpeech.Verb);
    private readonly CurriculumWordDocument _cat = Word("cat", PartOfSpeech.Noun);
    private readonly CurriculumWordDocument _dog = Word("dog", PartOfSpeech.Noun);
    private readonly CurriculumWordDocument _pig = Word("pig", PartOfSpeech.Noun);

    /// <summary>
    /// The order matters: the recording and the asset map need the IDs of the documents, and
    /// AdaptiveLearning receives the objects that Load has created.
    /// </summary>
    public LearningContentTests()
    {
        GlobalScope.Initialise();
        var sentence = new StructureDocument
        {
            Name = "It's a cat",
            StructureWords = new TeachingTranslatable<List<string>>(["It's", "a", "[input]"]),
            InputWords = { [2] = [To(_cat)] },
        };
        Load(sentence, _run, _cat, _dog, _pig);
        // One recording, for the cat in the voice of Narrator. The voice is stored as the full
        // name of its type.
        var recording = new VoiceOverStructure { InputWordIds = [$"{_cat.ID}"], VoiceOverType = typeof(Narrator).FullName! };
        ContentPack.Put("Recordings", new StructureAssetMapping { VoiceOverStructures = [recording] });
        CurriculumAssetMap.Initialize(new CurriculumAssetMap { Paths = [new() { ID = $"{sentence.ID}", Path = "Recordings.asset" }] });
        AdaptiveLearning.Initialise(CollectionManager.CurriculumObjects, new AdaptiveLearningMemoryStore());
    }

    /// <summary>
    /// Of the candidates run, cat and dog, the two nouns are exactly enough, so the pig is not
    /// added.
    /// </summary>
    [Fact]
    public void LearningContentHasSuitableWordsInOneCategory() =>
        Assert.Equal("ReadUnderstandWord: cat dog", Select(new RequireMinimumElements(2), Nouns, EitherCategory));

    /// <summary>
    /// The candidates contain two nouns but three are needed, so the pig is added from the possible
    /// words.
    /// </summary>
    [Fact]
    public void LearningContentWithTooFewWordsIsExtendedByPossibleOnes() =>
        Assert.Equal("ReadUnderstandWord: cat dog pig", Select(new RequireMinimumElements(3), Nouns, EitherCategory));

    [Fact]
    public void LearningContentChangesEvenIfNothingIsLeftToLearn()
    {
        // The choice varies, so the test repeats it until each noun should have turned up. With
        // equal chances, one of the three would be missing in about 3 x (2/3)^30, or 0.0016
        // percent, of the runs.
        const int ManyGames = 30;
        // The candidates are the words that are left to learn. A verb is not suitable.
        var content = Enumerable.Range(0, ManyGames).Select(_ => SelectFrom([_run.ID], [new RequireMinimumElements(1), Nouns, EitherCategory]));
        // The part at index 1 is the word after the category.
        Assert.Equal(["cat", "dog", "pig"], content.Select(static selection => selection!.Split(' ')[1]).Distinct().Order());
    }

    /// <summary>
    /// There are three possible nouns, one fewer than needed, and the result is null instead of a
    /// shorter list.
    /// </summary>
    [Fact]
    public void ActivityThatNeedsMoreWordsThanPossibleGetsNoLearningContent() =>
        Assert.Null(Select(new RequireMinimumElements(4), Nouns, EitherCategory));

    [Fact]
    public void LearningContentHasNoWordsIfTheActivityNeedsNone() =>
        Assert.Equal("ListenUnderstandWord: ", Select(Nouns, EitherCategory));

    /// <summary>
    /// Without a required category each noun appears once for each of the two categories, hence the
    /// doubled words. The minimum of 20 is not reached, yet the result is not null as it is with a
    /// category.
    /// </summary>
    [Fact]
    public void LearningContentWithoutARequiredCategoryHasAllSuitableWordsInEachCategoryHoweverFew() =>
        Assert.Equal("ListenUnderstandWord: cat cat dog dog", Select(new RequireMinimumElements(20), Nouns));

    /// <summary>
    /// One of the two given starts is enough. The comparison respects capitals, so "it's" finds
    /// nothing. The cat is the one word with a sentence, and it appears once for each category.
    /// </summary>
    [Theory]
    [InlineData("It's", "cat cat")]
    [InlineData("it's", "")]
    public void LearningContentHasOnlyWordsOfSentencesWithTheRequiredStart(string start, string words) =>
        Assert.Equal("ListenUnderstandWord: " + words, Select(new RequireMinimumElements(1), new RequiresStructureWithStartWords([["That's"], [start]])));

    /// <summary>
    /// The type string stands for a voice without recordings, and the result is then a category
    /// without words, not null.
    /// </summary>
    [Theory]
    [InlineData(typeof(Narrator), "cat cat")]
    [InlineData(typeof(string), "")]
    public void LearningContentHasOnlyWordsThatTheRequiredVoiceHasRecorded(Type voice, string words) =>
        Assert.Equal("ListenUnderstandWord: " + words, Select(new RequireMinimumElements(1), new RequireStructureVoiceOver(voice)));

    /// <summary>
    /// The question has no sentence set. The selection must skip it and return the same words as
    /// without it.
    /// </summary>
    [Fact]
    public void LearningContentIsSelectedDespiteAQuestionWhoseSentenceIsMissing()
    {
        CollectionManager.CurriculumObjects.Register(new CurriculumQuestion());
        Assert.Equal("ListenUnderstandWord: cat cat dog dog", Select(new RequireMinimumElements(1), Nouns));
    }

    private static CurriculumWordDocument Word(string text, PartOfSpeech partOfSpeech) =>
        new() { Name = text, Text = new TeachingTranslatable<string>(text), PartOfSpeech = partOfSpeech };

    /// <summary>Selects among "run", "cat" and "dog"; "pig" is also possible. Returns the category and the words in alphabetical order.</summary>
    private string? Select(params List<ActivityRequirement> requirements) => SelectFrom([_run.ID, _cat.ID, _dog.ID], requirements);

    /// <summary>
    /// The possible words leave out the verb, which can therefore enter a selection just as a
    /// candidate.
    /// </summary>
    private string? SelectFrom(List<DocumentID> words, List<ActivityRequirement> requirements)
    {
        var candidates = AdaptiveLearning.GetInstance().GetLearningElements(words, null, null);
        var selection = ActivityLauncherManager.SelectLearningContent(
            requirements, candidates, [_cat.ID, _dog.ID, _pig.ID], [ActivityLauncherManager.GetExtraLearningElementsFromGivenPossibleWordIDs]);
        // The selection runs over several steps, and its Value is read after it has ended.
        UntilEnded(selection);
        // The pattern does not match a null Value, so "no content" stays distinct from a category
        // with no words. Sorting makes the text independent of the order of the selection.
        return selection.Value is var (category, elements)
            ? $"{category}: {string.Join(' ', (elements ?? []).Select(static element => ((CurriculumWord)element.CurriculumObject).Text).Order())}"
            : null;
    }
}
