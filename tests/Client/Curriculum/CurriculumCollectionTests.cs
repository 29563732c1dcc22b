/*
 * Runs small curricula through CollectionManager and checks the words, sentence structures,
 * questions, courses and libraries that result. A typical test builds documents with the helpers
 * at the end, links them with To and hands them to Load, which waits until the manager is
 * initialized. It then reads the created objects back from the static CollectionManager, by type
 * or, through Loaded, by the ID of the document. Errors that broken documents cause are fetched
 * with TakeErrors and compared with the expected texts. Tests of slots and permutations build
 * CurriculumStructure objects directly and take at most their words from a loaded curriculum.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using System.Runtime.CompilerServices;
using Client;
using Client.Activities;
using Client.Classroom.Curriculum;
using Client.CurriculumObjects;
using Client.Learning;
using Client.Localisation;
using Client.TeacherPlatform;
using Client.TeacherPlatform.Utility;
using GameEngine;
using Tech.Engine;
using Tech.Localisation;
using Velmont.Curriculum.Data;
using Velmont.Curriculum.Data.Documents;
using Velmont.Curriculum.Data.Documents.Library;
using Velmont.Curriculum.Data.Objects;
using Velmont.Curriculum.Data.Serialization;
using Velmont.Curriculum.Data.Translatables;
using Xunit;

namespace Tests.Curriculum;

/// <summary>Tests of the curriculum objects that the program creates from documents.</summary>
public sealed class CurriculumCollectionTests : CurriculumTestBase
{
    private readonly CurriculumWordDocument _cow = Word("cow");
    /// <summary>
    /// Has a text of its own for the US culture, so it shows whether a change of teaching culture
    /// took effect. The cow has none and must keep reading "cow".
    /// </summary>
    private readonly CurriculumWordDocument _lorry = Word("lorry", "truck");
    private readonly ActivityDocument _song = new() { Name = "Song", RequiredDataSource = ActivityDataSourceType.Song };
    /// <summary>
    /// The comma and the line break both separate materials: the course test expects "scissors", "
    /// glue" and "crayons", with the space before "glue" kept.
    /// </summary>
    private readonly ActivityDocument _memory = new()
    {
        Name = "Mini memory",
        CodeSafeActivityName = "MiniMemory",
        IsDigitalActivity = true,
        RequiredDataSource = ActivityDataSourceType.WordList,
        Materials = new Translatable<string>("scissors, glue\ncrayons"),
    };

    [Fact]
    public void CurriculumWordsAndSentencesFollowTheTeachingCulture()
    {
        // Slot 3 is the zero-based place of "[input]s" after the split at spaces, and the "s"
        // behind the bracket stays in the sentence. The lorry is passed twice, yet the expected
        // sentences have it once, at its first place.
        var structure = Structure("I see a [input]s .", 3, _lorry, _cow, _lorry);
        Load(structure, _cow, _lorry);
        // The content for the second culture differs from what was loaded first: the structure
        // gets a collection of its own and the word collection now has just the lorry. The cow is
        // therefore missing from it, and its object must survive the switch nevertheless.
        Put(Client.Assets.Curriculum.StructureCollection, [structure]);
        Put(Client.Assets.Curriculum.WordCollection, [_lorry]);
        // Copies the current mappings, as key type, key name and paths, into the compressed asset
        // whose name ends in en-US, so that the US culture leads to the same collections.
        var keys = Asset.Mappings.Select(static pair => (pair.Key.GetType().FullName!, pair.Key.ToString()!, pair.Value)).ToList();
        ContentPack.Put<TextAsset>("BuildInfo/Internals/assetmappingsen-US", ObjectSerialize.Compress(MappingsFormat.Write(keys)));
        // Both objects are taken before the switch and used again after it, which shows that they
        // are updated in place and not replaced.
        var sentence = CollectionManager.StructureCollection.Single();
        var word = Loaded(_lorry);
        Assert.Equal(["I see a lorrys .", "I see a cows ."], sentence.CreateAllSentences());

        var changes = 0;
        CollectionManager.OnTeachingCultureContentLoaded += Count;
        LocalisationManager.SetTeachingCulture(TeachingCulture.EnglishUs, refresh: true, setByUser: false, setDevicePrefs: false);
        // Waits for the event, but for at most 100 rounds, so that a missing event fails at the
        // assertion below instead of hanging the test.
        for (var i = 0; i < 100 && changes == 0; i++)
            Frames();
        // The event is reached through the static manager, so a handler left on it would outlive
        // this test.
        CollectionManager.OnTeachingCultureContentLoaded -= Count;
        Assert.Equal(1, changes);
        Assert.Same(word, Loaded(_lorry));
        Assert.Equal("I see a trucks .", sentence.CreateSentence(word));
        Assert.Equal("cow", Loaded(_cow).Text);

        // Documents that are read later must still link to documents, not to the objects made from them.
        var wordList = CurriculumDocumentLoader.DeserializeDocument<WordListDataSourceDocument>($$"""{"Words":["{{_cow.ID}}"]}""")!;
        Assert.IsType<CurriculumWordDocument>(wordList.Words!.Single().Get());

        void Count() => changes++;
    }

    [Fact]
    public void CollectionManagerKeepsOtherObjectsWhenOneIsInvalid()
    {
        // Has a name but neither words nor slots, which makes it unusable as a sentence. The
        // question below links to it.
        var broken = new StructureDocument { Name = "Broken" };
        var question = new QuestionDocument { QuestionStructure = To(broken), AnswerStructures = [] };
        Load(broken, question, _cow, Structure("A [input]", 1, _cow));
        // The objects keep the order of the documents, so the valid structure comes last.
        Assert.Equal("A cow", CollectionManager.StructureCollection.Last().CreateSampleSentence());
        // The broken structure still has an object, and the question refers to that same object.
        // Its error therefore does not spread: Assert.Single below accepts one error, not a second
        // one for the question.
        Assert.Same(CollectionManager.StructureCollection.First(), CollectionManager.QuestionCollection.Single().QuestionStructure);
        Assert.StartsWith($"StructureDocument Broken ({broken.ID}) can't be used: ", Assert.Single(TakeErrors()));
        Assert.True(CollectionManager.IsInitialized);
    }

    [Fact]
    public void CollectionManagerUnloadFreesAllObjects()
    {
        // Just weak references come back from the local function, so this list does not keep the
        // two words and the structure alive.
        var objects = LoadObjects();
        Assert.Equal(3, objects.Count);
        CollectionManager.Unload();
        // An object with a finalizer survives the first collection until that finalizer has run.
        // The second collection, after the wait, frees it.
        GC.Collect();
        GC.WaitForPendingFinalizers();
        GC.Collect();
        Assert.DoesNotContain(objects, static thing => thing.IsAlive);

        // A method of its own, because the variables of this one could keep an object alive.
        [MethodImpl(MethodImplOptions.NoInlining)]
        List<WeakReference> LoadObjects()
        {
            Load(_cow, _lorry, Structure("A [input]", 1, _cow));
            return [.. CollectionManager.CurriculumObjects.Select(static thing => new WeakReference(thing))];
        }
    }

    /// <summary>
    /// "Farm 1" can't be parsed as a GUID, and the constructor must let the FormatException through
    /// instead of creating a lesson without a usable ID.
    /// </summary>
    [Fact]
    public void ClassroomLessonRequiresAGuid() =>
        Assert.Throws<FormatException>(static () => new ClassroomLesson(new CurriculumLesson { ID = "Farm 1" }, null, null));

    /// <summary>
    /// Each pair in slots is a place in the pattern and an index into words, where 0 is the cow and
    /// 1 the lorry. "0:0,2:1" puts the cow at place 0 and the lorry at place 2, which gives "cow
    /// and lorrys". The last case adds place 1 before place 0, and the sentence must still follow
    /// the places. The text inside the brackets has no influence.
    /// </summary>
    [Theory]
    [InlineData("It's a [input]", "2:0", "It's a cow")]
    [InlineData("[input] and [other]s", "0:0,2:1", "cow and lorrys")]
    [InlineData("[a] [b]", "1:0,0:1", "lorry cow")]
    public void CurriculumStructureFillsItsSlotsInOrder(string pattern, string slots, string sentence)
    {
        Load(_cow, _lorry);
        var words = new[] { Loaded(_cow), Loaded(_lorry) };
        var structure = new CurriculumStructure { Words = [.. pattern.Split(' ')] };
        foreach (var slot in slots.Split(',').Select(static slot => slot.Split(':')))
            structure.InputWords.Add(int.Parse(slot[0]), [words[int.Parse(slot[1])]]);
        Assert.Equal(sentence, structure.CreateSampleSentence());
        // One word for each slot leaves a single permutation, whose words follow the order in
        // which InputWords lists its slots.
        Assert.Equal([[.. structure.InputWords.Values.Select(static slot => slot[0])]], structure.GetAllPermutations());
    }

    /// <summary>
    /// The structure has one slot, so 0 words are too few and 2 are too many.
    /// </summary>
    [Theory]
    [InlineData(0)]
    [InlineData(2)]
    public void CurriculumStructureNeedsOneWordForEachSlot(int wordCount)
    {
        var structure = new CurriculumStructure { Words = ["It's", "a", "[input]"], InputWords = { [2] = [] } };
        List<CurriculumWord?> words = [.. Enumerable.Repeat(new CurriculumWord(), wordCount)];
        // Assert.Throws accepts the exact type Exception and no derived one, so a more specific
        // exception would fail this test.
        var error = Assert.Throws<Exception>(() => structure.CreateSentence(words));
        Assert.Contains("the same number of inputs", error.Message);
    }

    [Fact]
    public void CurriculumStructurePermutesItsLastSlotFastest()
    {
        Load(_cow, _lorry);
        var cow = Loaded(_cow);
        var lorry = Loaded(_lorry);
        var structure = new CurriculumStructure { InputWords = { [1] = [cow, lorry], [3] = [lorry, cow] } };
        // Two words in each of two slots give 2 x 2 = 4 results. Slot 1 stays at the cow while
        // slot 3 runs through lorry and cow, then slot 1 moves on to the lorry.
        Assert.Equal([[cow, lorry], [cow, cow], [lorry, lorry], [lorry, cow]], structure.GetAllPermutations());
    }

    [Fact]
    public void StructureCollectionFindsOnlyStructuresWithOneSlotForEachWord()
    {
        Load(_cow, _lorry);
        var cow = Loaded(_cow);
        var lorry = Loaded(_lorry);
        var oneSlot = new CurriculumStructure { InputWords = { [1] = [cow] } };
        var twoSlots = new CurriculumStructure { InputWords = { [1] = [cow], [3] = [cow] } };
        // The search for one word leaves out twoSlots although the cow fits both of its slots,
        // because a single word can't fill two.
        Assert.Equal([oneSlot], StructureCollection.FindByInputWord([oneSlot, twoSlots], cow.ID));
        // One suitable word is enough.
        Assert.Equal([twoSlots], StructureCollection.FindByInputWords([oneSlot, twoSlots], [cow.ID, lorry.ID]));
        // No slot accepts the lorry, so the right number of slots alone is not enough.
        Assert.Empty(StructureCollection.FindByInputWord([oneSlot, twoSlots], lorry.ID));
    }

    [Fact]
    public void CurriculumCourseLoadsDespiteBrokenEntriesAndReportsThem()
    {
        // A link made by To holds just the ID, so documents can be linked before they are loaded,
        // and the course can stand before its levels in the call of Load.
        var words = new WordListDataSourceDocument { Words = [To(_cow), To(_lorry)] };
        // The five entries are a complete one, a song without its data source, a memory game
        // without its word list, a null and a link to an unknown activity. The first and the third
        // become digital activities, the third with a reported error. The song is not marked as
        // digital.
        var lesson = new LessonDocument
        {
            Name = "Farm 1",
            FullDisplayName = new Translatable<string>("On the farm - Lesson 1"),
            Materials = new Translatable<string>("Vocab Flashcards: cow, lorry\nA rope"),
            LessonEntries =
            [
                new LessonEntry { Activity = To(_memory), WordListDataSource = To(words) },
                new LessonEntry { Activity = To(_song) },
                new LessonEntry { Activity = To(_memory) },
                null!,
                new LessonEntry { Activity = new DocumentLink<ActivityDocument>("gone") },
            ],
        };
        var level = new LevelDocument { Name = "Farm", DisplayName = new Translatable<string>("On the farm"), Lessons = [To(lesson)] };
        // Makes the level its own sub-level. Loading must end in spite of this circle and report
        // it.
        level.SubLevels = [To(level)];
        var course = new CourseDocument { Levels = [To(level), new DocumentLink<LevelDocument>("gone")] };
        Load(course, level, lesson, words, _song, _memory, _cow, _lorry);

        // Single also proves that the circle does not yield the lesson twice and that the missing
        // level adds nothing.
        var taught = CollectionManager.CourseCollection.Single().GetAllLessons().Single();
        Assert.Equal(["Mini memory - cow, lorry", "Mini memory"], taught.DigitalActivities.Select(static activity => activity.Key));
        var kinds = taught.DigitalActivities.Select(static activity => activity.EngineActivityType);
        Assert.Equal([EngineActivityType.MiniMemory, EngineActivityType.MiniMemory], kinds);
        Assert.IsType<WordListActivityData>(taught.DigitalActivities[0].ActivityData);
        Assert.Equal(["scissors", " glue", "crayons"], taught.DigitalActivities[0].Materials);
        Assert.Equal("On the farm", taught.ParentCurriculumName);
        // Flashcards are taken from the lesson's materials, where the line with the rope is left
        // out. There is no line for phonic cards, hence the null below.
        Assert.Equal("Vocab Flashcards: cow, lorry", taught.GetFlashcards());
        Assert.Null(taught.GetPhonicCards());

        var errors = TakeErrors();
        Assert.Contains(errors, static error => error.EndsWith("contains itself"));
        Assert.Contains(errors, error => error.StartsWith($"Failed to generate curriculumLessonEntry for Farm 1({lesson.ID}) due to: "));
        Assert.Contains("activity requires WordListDataSource data but it wasn't provided: activity: Mini memory", errors);
    }

    [Fact]
    public void CurriculumLibraryLoadsDespiteABrokenEntryAndReportsIt()
    {
        var words = new WordListDataSourceDocument { Words = [To(_cow), To(_lorry)] };
        // The first entry links to an unknown word list and is dropped with an error; the other
        // two must remain.
        var shelf = new LibraryCategoryDocument
        {
            DisplayName = new Translatable<string>("Word games"),
            CategoryActivityEntries =
            [
                new LessonEntry { Activity = To(_memory), WordListDataSource = new DocumentLink<WordListDataSourceDocument>("gone") },
                new LessonEntry { Activity = To(_memory), WordListDataSource = To(words) },
                new LessonEntry { Activity = To(_song), WordListDataSource = To(words) },
            ],
        };
        Load(new LibraryDocument { Categories = [To(shelf)] }, shelf, words, _song, _memory, _cow, _lorry);

        var games = CollectionManager.CurriculumObjects.OfType<CurriculumLibraryData>().Single().Categories.Single();
        // The memory game shows its words. The song requires a song as its data source, so the
        // word list given to it is not used and its display name is empty.
        Assert.Equal(["cow, lorry", ""], games.Activities.Select(static activity => activity.GetActivityDataDisplayName()));
        Assert.Contains(TakeErrors(), error => error.StartsWith($"An activity of the library category {shelf} can't be used: "));
    }

    /// <summary>
    /// Relies on the object having the ID of the document that it was made from.
    /// </summary>
    private static CurriculumWord Loaded(CurriculumWordDocument word) => (CurriculumWord)CollectionManager.CurriculumObjects.Get(word.ID)!;

    /// <summary>
    /// Without an American text no US entry is set at all, which is how tests get a word that falls
    /// back to its British text.
    /// </summary>
    private static CurriculumWordDocument Word(string british, string? american = null)
    {
        var text = new TeachingTranslatable<string>(british);
        if (american != null)
            text[TeachingCulture.EnglishUs] = american;
        return new CurriculumWordDocument { Name = british, Text = text };
    }

    /// <summary>
    /// The slot is the zero-based place in words after a split at single spaces: in "A [input]" it
    /// is 1. The caller must keep both in step, since nothing here checks that the place holds a
    /// bracket.
    /// </summary>
    private static StructureDocument Structure(string words, int slot, params CurriculumWordDocument[] fits) => new()
    {
        Name = words,
        StructureWords = new TeachingTranslatable<List<string>>([.. words.Split(' ')]),
        InputWords = { [slot] = [.. fits.Select(To)] },
    };
}
