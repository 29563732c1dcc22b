/*
 * Checks that the loaders supply pictures, sounds, sentences and questions for a word list, and
 * number assets from one up to a limit. Each test takes loading coroutines from a loader and hands
 * them to Run, which steps the game until they are finished. Results are read after Run, because
 * the loader refuses to give its sentences earlier. The quick-start runtime's scope is passed to
 * the loaders and also creates the barrier, so its instance has to exist when a test body starts.
 */
using System;
using System.Collections;
using System.Linq;
using Client.Activities;
using Client.Assets.Activities.VoiceOver;
using Client.Entities.ActivityLauncher.Requirements;
using Client.Learning;
using EngineClient;
using Tech.Engine;
using Tests.Support;
using Xunit;

namespace Tests.Activities;

public sealed class AssetLoaderTests : PlayedActivity
{
    private static Scope OwnerScope => ActivityQuickStartRuntime.Instance!;

    [Fact]
    public void GenericActivityAssetLoaderLoadsWordsWithTheirSharedSentenceAndQuestion()
    {
        // The third word repeats the first, so the loader also meets a duplicate. Indexes 0 and 1
        // still give one cow and one pig.
        var words = Words("cow", "pig", "cow");
        var loader = new GenericActivityAssetLoader<WordListActivityData>();
        loader.SetActivityData(OwnerScope, words, [new RequireQuestion()]);
        // Reading the sentences before LoadStructures has run throws, so a forgotten load is not
        // mistaken for an empty result.
        Assert.Throws<InvalidOperationException>(() => loader.Structures);

        Run(loader.LoadWords(), loader.LoadPhonemes(), loader.LoadStructures([typeof(Narrator)]), loader.LoadQuestions(null));
        var cow = words.CurriculumWords![0]!;
        var pig = words.CurriculumWords[1]!;
        Assert.True(loader.Get<WordAssets>(pig) is { Texture: not null, AudioClip: not null });
        Assert.NotNull(loader.Get<PhonemeAssets>(pig.Phonics![0]!.Phoneme!)!.AudioClip);
        // Distinct followed by Single proves that the words were given one common sentence.
        var sentence = loader.Get<StructureAssets>(Assert.Single(loader.Structures.Values.Distinct()))!;
        Assert.All([cow, pig], word => Assert.Single(sentence.GetInclusiveVoiceOverStructures(word.ID)));
        Assert.Contains(loader.Structures[cow], loader.Questions[cow].AnswerStructures);
        Assert.NotNull(loader.Get<StructureAssets>(loader.Questions[cow].QuestionStructure!));
    }

    [Fact]
    public void GenericActivityAssetLoaderFindsNoSentenceThatBreaksTheRequirements()
    {
        var loader = new GenericActivityAssetLoader<WordListActivityData>();
        loader.SetActivityData(OwnerScope, Words("cow"), [new RequiresStructureWithStartWords([["Once", "upon"]])]);
        Run(loader.LoadStructures(null));
        // A search without a match leaves an empty map after loading and does not throw.
        Assert.Empty(loader.Structures);
    }

    [Fact]
    public void NumbersAssetLoaderLoadsNumbersFromOneToTheLimit()
    {
        var numbers = new NumbersAssetLoader();
        Run(numbers.LoadNumbersAudio(OwnerScope, 20), numbers.LoadNumbersGraphics(OwnerScope, 3));
        Assert.Contains("Twenty", numbers.GetNumberAudio(20).Name);
        Assert.Contains("One", numbers.GetNumberSprite(1).Texture.Name);
        // Sound and pictures have separate limits: 20 has a sound, but 4 is already beyond the
        // three loaded pictures.
        Assert.Throws<ArgumentOutOfRangeException>(() => numbers.GetNumberSprite(4));
    }

    private void Run(params IEnumerator[] routines)
    {
        var loading = OwnerScope.NewBarrier([.. routines]);
        // The wait below watches only for the barrier's deletion, so a barrier that is empty at
        // this point is deleted here.
        loading.DeleteIfEmpty();
        Until(() => loading.IsDeleted);
    }
}
