/*
 * Builds small curricula from text files in a temporary folder and checks the lessons that come
 * out, or the problems that the build reports. The constructor writes a working set of files with
 * one unit and one lesson; a test then overwrites or extends some of them before it builds. Load
 * and LoadAll run the build, fail if it reports a problem, mount the finished pack and fill the
 * static collections of CollectionManager, which some tests read directly afterwards. Tests about
 * mistakes call Build alone and compare its problems. A language or teaching culture has to be set
 * before the load that it is to affect.
 */
using System.Collections.Generic;
using System.IO;
using System.Linq;
using Client.Activities;
using Client.CurriculumObjects;
using Client.Localisation;
using Client.TeacherPlatform;
using Client.TeacherPlatform.Utility;
using GameEngine;
using Tech.Localisation;
using Tests.Support;
using Velmont.Curriculum.Data.Documents;
using WrenfoldTools.Content;
using WrenfoldTools.Lessons;
using Xunit;

namespace Tests.Curriculum;

/// <summary>Tests that the curriculum's text files are built into the lessons that the program plays.</summary>
public sealed class LessonBuildTests : HostTestBase
{
    /// <summary>
    /// The file name Farm is what terms.txt and "revises" refer to, while the title inside the file
    /// is what lessons show. Tests change this file by replacing pieces of its text, so its wording
    /// and the order of its lines are part of what they expect.
    /// </summary>
    private const string Unit = "curriculum/units/Farm.txt";

    /// <summary>Translations of all texts of the lessons that every test begins with.</summary>
    private const string Korean = """
        On the farm	농장에서
        Six animals.	동물 여섯 마리.
        Lesson {0}	{0}과
        Blended	수업
        Term 1	1학기
        We meet them.	만나요.
        Jump	점프
        Mini memory	기억 놀이
        Balloon pop	풍선
        Rhyme	노래
        a rope	줄
        Jump.	뛰어요.
        Say the word.	말해요.

        """;

    /// <summary>
    /// The order matters: the first six are the words of the Farm unit, the next three become the
    /// Pets unit in the revision tests, and "tomato" belongs to no unit, so the phoneme test can
    /// swap it for another word without changing a lesson.
    /// </summary>
    private static readonly string[] Words = ["cow", "pig", "duck", "horse", "sheep", "hen", "goat", "dog", "cat", "tomato"];

    private readonly string _folder;

    /// <summary>
    /// xUnit creates the class anew for each test, so the files written here are a fresh start that
    /// a test can change freely.
    /// </summary>
    public LessonBuildTests()
    {
        _folder = Own(new TemporaryFolder()).Path;
        // The rules and sound settings are copied from the project's real content, so the phoneme
        // test checks the real pronunciation rules and not a small imitation.
        foreach (var file in new[] { CurriculumStep.Table, "rules/phonemes.tsv", "rules/pronunciations.tsv", "sounds/cast.json", "sounds/mix.json" })
            Write(file, File.ReadAllText(ProjectFolder.PathOf($"content/{file}")));
        // Zip pairs each level with one word and stops at the shorter list, so both need ten
        // entries: "cow" gets Intro, "pig" gets A and "tomato" gets I. Each row ends with a line
        // break, which lets a test append more rows.
        string[] levels = ["Intro", "A", "B", "C", "D", "E", "F", "G", "H", "I"];
        Write("words.tsv", string.Concat(levels.Zip(Words, static (level, word) => $"{level}\t*\t{word}\t\tNoun\tWhat's this?\tIt's a _.\n")));
        Write("similar-words.tsv", "");
        Write("rules/shared-shadows.txt", "");
        foreach (var word in Words)
            Write($"assets/Activities/Common/Content/Pictures/{char.ToUpperInvariant(word[0])}{word[1..]}.svg", "<svg/>");
        Write(Unit, "title  On the farm\nabout  Six animals.\nicon   cow\nwords  cow, pig, duck, horse, sheep, hen\n");
        Write("curriculum/activities/All.txt", """
            Jump
                needs  @Flashcards, a rope
                do     Jump.
                do     Say the word.
                icon   cow
            Mini memory
                plays  MiniMemory
                icon   pig
            Balloon pop
                plays  BalloonPop
                icon   pig
            Rhyme
                plays  NurseryRhyme
                icon   duck
            """);
        // A picture is named after what an activity plays, as in "MiniMemory" for "Mini memory",
        // or after the activity itself if it plays nothing, as with "Jump".
        foreach (var picture in new[] { "Jump", "MiniMemory", "BalloonPop", "NurseryRhyme" })
            WritePicture(picture);
        Write("curriculum/courses/BlendedLessons.txt", """
            title    Blended
            icon     pig
            lesson   meet   We meet them.
                Jump
                Rhyme / Mini memory
                Balloon pop   4 words
            """);
        Write("curriculum/terms.txt", "Term 1\n    icon   cow\n    units  Farm\n");
    }

    /// <summary>
    /// Mini memory takes all six words of the unit, whereas "4 words" in the plan limits Balloon
    /// pop to the first four.
    /// </summary>
    [Fact]
    public void BuiltLessonPlaysTheActivitiesOfItsPlanWithTheWordsOfItsUnit() => Assert.Equal(
        ["Jump", "Mini memory - cow, pig, duck, horse, sheep, hen", "Balloon pop - cow, pig, duck, horse"],
        Load().DigitalActivities.Select(static activity => activity.Key));

    [Fact]
    public void BuiltLessonListsItsFlashcardsAndMaterials()
    {
        var lesson = Load();
        Assert.Equal("Vocab Flashcards: cow, pig, duck, horse, sheep, hen", lesson.GetFlashcards());
        Assert.Equal(["@Flashcards", "a rope"], lesson.DigitalActivities[0].Materials);
    }

    /// <summary>
    /// Only the title in the unit's file changes between the two loads. The file name Farm and the
    /// plan's key "meet" stay the same, so the test fails if the lesson's Guid depends on the
    /// title.
    /// </summary>
    [Fact]
    public void BuiltLessonKeepsItsIdWhenItsUnitIsRenamed()
    {
        var lesson = Load();
        Assert.Equal("On the farm - Lesson 1", lesson.FullDisplayName);
        Write(Unit, File.ReadAllText(Path.Combine(_folder, Unit)).Replace("On the farm", "Animals"));
        var renamed = Load();
        Assert.Equal("Animals 1", renamed.Name);
        Assert.Equal(lesson.Guid, renamed.Guid);
    }

    [Fact]
    public void LessonGamesGetOnlyWordsThatTheyCanOfferTogether()
    {
        // This row keeps "hen" apart from "duck"; "goat" is not in the unit and has no effect
        // here. Mini memory therefore gets four words without "hen". Balloon pop begins with the
        // two words that are still unused, "sheep" and "hen", and fills up from the start of the
        // list with "cow" and "pig".
        Write("similar-words.tsv", "hen\tduck, goat\n");
        Assert.Equal(
            ["Jump", "Mini memory - cow, pig, duck, horse", "Balloon pop - sheep, hen, cow, pig"],
            Load().DigitalActivities.Select(static activity => activity.Key));
    }

    [Fact]
    public void WrongWordsOfAPluralSentenceArePlural()
    {
        // The answer "They're my _." is shared by "eyes", "ears" and "family", and these three
        // form the expected list. "nose" has the singular answer "It's my _." and must stay out of
        // it, although it has the same level.
        const string MoreWords = """
            B		nose		Noun	What's this?	It's my _.
            B		eyes		Plural	What are these?	They're my _.
            B		ears		Plural	What are these?	They're my _.
            B		family		Noun	Who are they?	They're my _.

            """;
        File.AppendAllText(Path.Combine(_folder, "words.tsv"), MoreWords);
        foreach (var picture in new[] { "Nose", "Eyes", "Ears", "Family" })
            Write($"assets/Activities/Common/Content/Pictures/{picture}.svg", "<svg/>");
        // The returned lesson is not needed: loading also fills CollectionManager, from which the
        // next line reads.
        Load();
        Assert.Contains("family, eyes, ears", CollectionManager.ClozeStructureCollection.Select(static cloze => string.Join(", ", cloze.DistractionWords)));
    }

    [Fact]
    public void WrongWordsAreThoseOfTheUnitFromWhichAGameCanChooseDissimilarOnes()
    {
        Load();
        // The list holds the six words of Farm and none of the other four in words.tsv. Contains
        // needs just one sentence with exactly this list in this order.
        Assert.Contains(
            "cow, pig, duck, horse, sheep, hen", CollectionManager.ClozeStructureCollection.Select(static cloze => string.Join(", ", cloze.DistractionWords)));
    }

    /// <summary>
    /// Each part is written as letters/sound, or as the letters alone if the sound has the same
    /// symbol. In "c/k a/eɪ k e/silent" the "k" therefore stands alone. The cases with two
    /// different columns, "tomato" and "bath", show that the teaching culture matters; the others
    /// have to stay equal in both.
    /// </summary>
    [Theory]
    [InlineData("tomato", "t o/ə m a/ɑː t o/əʊ", "t o/ə m a/eɪ t o/əʊ")]
    [InlineData("ball", "b a/ɔː ll/l", "b a/ɔː ll/l")]
    [InlineData("scissors", "sc/s i/ɪ ss/z or/ər s/z", "sc/s i/ɪ ss/z or/ər s/z")]
    [InlineData("monkey", "m o/ʌ n/ŋ k ey/iː", "m o/ʌ n/ŋ k ey/iː")]
    [InlineData("cake", "c/k a/eɪ k e/silent", "c/k a/eɪ k e/silent")]
    [InlineData("five", "f i/aɪ v e/silent", "f i/aɪ v e/silent")]
    [InlineData("cheese", "ch/tʃ ee/iː se/z", "ch/tʃ ee/iː se/z")]
    [InlineData("car", "c/k ar/ɑːr", "c/k ar/ɑːr")]
    [InlineData("bath", "b a/ɑː th/θ", "b a/æ th/θ")]
    public void CurriculumBuildAssignsPhonemesToLetters(string word, string british, string american)
    {
        var words = File.ReadAllText(Path.Combine(_folder, "words.tsv"));
        // The new word takes over the row of "tomato" with its level and sentences, so the table
        // still has ten rows. For the case "tomato" itself nothing changes.
        Write("words.tsv", words.Replace("tomato", word));
        Write($"assets/Activities/Common/Content/Pictures/{char.ToUpperInvariant(word[0])}{word[1..]}.svg", "<svg/>");
        Load();
        Assert.Equal(british, Sounds());
        // The phonemes are assigned during a build, so the curriculum is built and loaded again
        // after the culture has changed.
        LocalisationManager.SetTeachingCulture(TeachingCulture.EnglishUs, refresh: false, setByUser: false, setDevicePrefs: false);
        Load();
        Assert.Equal(american, Sounds());

        // Reads whatever was loaded last, so it has to be called after Load. The names of phonemes
        // are enclosed in slashes, which are trimmed off so that "/k/" can be compared with the
        // letter "k".
        string Sounds() => string.Join(' ', CollectionManager.CurriculumWordCollection.First(known => known.Text == word).Phonics!
            .Select(static phonic => (Letters: phonic!.Grapheme!.Symbol!, Sound: phonic.Phoneme!.Name!.Trim('/')))
            .Select(static part => part.Letters == part.Sound ? part.Letters : $"{part.Letters}/{part.Sound}"));
    }

    [Fact]
    public void PlanSelectsTheLongGoodbyeSong()
    {
        Write("curriculum/activities/Song.txt", "Bye\n    plays  ByeByeSong\n    icon   cow\n");
        WritePicture("ByeByeSong");
        // The word after the activity's name is an option of the plan, and "long" is what sets
        // SongType here. This plan replaces the one from the constructor and has a single
        // activity, as Single requires.
        Write("curriculum/courses/BlendedLessons.txt", "title  Blended\nicon  pig\nlesson  meet  We meet them.\n    Bye   long\n");
        Assert.Equal(ByeByeSongType.Long, ((ByeByeSongActivityData)Load().DigitalActivities.Single().ActivityData!).SongType);
    }

    [Fact]
    public void BuiltLessonIsTranslatedIntoTheTeachersLanguage()
    {
        // The table needs a row for each text of the lesson, because the build reports a missing
        // translation as a problem and Load accepts none.
        Write("curriculum/languages/Korean.tsv", Korean);
        LocalisationManager.SetLanguage(Language.Korean, setByUser: false);
        var lesson = Load();
        // "Lesson {0}" is translated as a pattern, which puts the number first: "{0}과" becomes
        // "1과". The flashcards below remain English, since they show the words that are being
        // taught.
        Assert.Equal("농장에서 - 1과", lesson.FullDisplayName);
        Assert.Equal("뛰어요.\n말해요.", lesson.DigitalActivities[0].Instructions);
        Assert.Equal("Vocab Flashcards: cow, pig, duck, horse, sheep, hen", lesson.GetFlashcards());
    }

    [Fact]
    public void BuiltLessonContainsItsRhymeOnceTheRhymeExists()
    {
        // The build accepts this rhyme by name while its template file is missing, and the plan
        // falls back to Mini memory without a problem. As soon as the template exists, the first
        // alternative is taken. An unknown name is a problem, as
        // CurriculumBuildReportsMistakesWithFileAndLine shows.
        Write(Unit, File.ReadAllText(Path.Combine(_folder, Unit)) + "rhyme  FiveLittleDucks\n");
        Assert.Equal("Mini memory", Load().DigitalActivities[1].Name);
        Write("assets/Activities/NurseryRhyme/Rhymes/FiveLittleDucks.template.json", "{}");
        Assert.Equal("Rhyme - Five little ducks", Load().DigitalActivities[1].Key);
    }

    [Fact]
    public void RevisionLessonsRepeatTheWordsOfEarlierUnits()
    {
        WriteTermWithRevision();
        var lessons = LoadAll();
        // An ordinary unit gets the plan's "lesson" entry and a revising unit gets its two
        // "revision" entries, which makes 1 + 1 + 2 lessons. Numbering starts again in each unit.
        Assert.Equal(["On the farm 1", "Pets 1", "Again 1", "Again 2"], lessons.Select(static lesson => lesson.Name));
        // The first revision has four words of Farm; the second has "sheep" and the three words of
        // Pets. The second also has the questions of both units. For Pets, the general answer is
        // shown with "goat" and the special one with "cat", the word to which it is limited.
        Assert.Equal(
            [
                "cow, pig, duck, horse\nWhat's this? It's a cow.",
                "sheep, goat, dog, cat\nWhat's this? It's a cow.\nWho's this? It's my goat. / It's the cat.",
            ],
            lessons.Skip(2).Select(static lesson => lesson.LanguageFocus));
    }

    [Fact]
    public void BuiltLessonRepeatsEarlierWordsFromTheSecondUnitOn()
    {
        WriteTermWithRevision();
        var lessons = LoadAll();
        // The first unit has no earlier words to repeat, so the activity is left out of its lesson
        // instead of being reported as a problem.
        Assert.DoesNotContain("Remember", lessons[0].DigitalActivities.Select(static activity => activity.Name));
        Assert.Equal("Remember - cow, pig, duck, horse, sheep, hen", lessons[1].DigitalActivities[0].Key);
        Assert.Equal(["Earlier flashcards: cow, pig, duck, horse, sheep, hen"], lessons[1].GetMaterialList());
    }

    [Fact]
    public void BuiltLessonLeavesOutTheActivitiesThatItsTermExcludes()
    {
        WriteTermWithRevision();
        // The term excludes Mini memory, so "Mini memory / Balloon pop" falls through to its
        // second alternative. "Remember" is absent too, because this is the first unit.
        Assert.Equal(["Ask", "Balloon pop"], LoadAll()[0].DigitalActivities.Select(static activity => activity.Name));
    }

    [Fact]
    public void BuiltLessonAsksTheAmericanQuestionInAmericanEnglish()
    {
        WriteTermWithRevision();
        // Korean needs a row for each text, but an empty table is enough for American English:
        // LoadAll would fail if the build reported missing translations.
        Write("curriculum/languages/EnglishUs.tsv", "");
        LocalisationManager.SetLanguage(Language.EnglishUs, setByUser: false);
        var lesson = LoadAll()[0];
        // The unit's question is "What's this? / What is it?", where the part after the slash is
        // the American one. It is used both in the language focus and in place of {question} in
        // the instructions.
        Assert.Equal("cow, pig, duck, horse, sheep, hen\nWhat is it? It's a cow.", lesson.LanguageFocus);
        Assert.Equal("Ask \"What is it?\"", lesson.DigitalActivities[0].Instructions);
    }

    [Fact]
    public void WarmUpsOfAWeekComeFromDifferentEarlierUnits()
    {
        const int UnitCount = 7;
        var names = Enumerable.Range(1, UnitCount).Select(static number => $"U{number}").ToArray();
        // Index counts from zero, so U1 has "cow, pig, duck", U2 has "pig, duck, horse" and U7 has
        // "goat, dog, cat". Neighbouring units share words, but each starts with a different one,
        // and that first word identifies the unit.
        foreach (var (index, name) in names.Index())
            Write($"curriculum/units/{name}.txt", $"title  {name}\nicon  cat\nwords  {string.Join(", ", Words.Skip(index).Take(3))}\n");
        Write("curriculum/terms.txt", $"Term 1\n    icon   cow\n    units  {string.Join(", ", names)}\n");
        Write("curriculum/activities/Remember.txt", "Remember\n    gets   words\n    icon   cow\n");
        WritePicture("Remember");
        var plans = Enumerable.Range(1, 3).Select(static number => $"lesson  l{number}  We play.\n    Remember  earlier\n    Balloon pop\n");
        Write("curriculum/courses/BlendedLessons.txt", $"title  Blended\nicon  pig\n{string.Concat(plans)}");

        // The first word of a warm-up tells its unit: cow is U1, pig is U2, and so on. The third week has only two earlier units to choose from.
        var recalled = LoadAll().Select(static lesson => lesson.DigitalActivities[0].Key!.Split(" - ")[1].Split(',')[0]).Chunk(3).ToArray();
        // The index is one less than the number of the week, so this is U3, which alternates
        // between U2 and U1. U4 goes back through U3, U2 and U1, and U7 takes U6, U4 and U2.
        Assert.Equal(["pig", "cow", "pig"], recalled[2]);
        Assert.Equal(["duck", "pig", "cow"], recalled[3]);
        Assert.Equal(["hen", "horse", "pig"], recalled[6]);
    }

    [Fact]
    public void BuiltLessonListsEachSetOfFlashcardsOnce()
    {
        // Remember needs the earlier flashcards and Jump needs those of the unit. With only one
        // unit, both mean the same six cards, so a single entry is expected for them.
        Write("curriculum/activities/Remember.txt", "Remember\n    gets   words\n    needs  earlier flashcards\n    icon   cow\n");
        WritePicture("Remember");
        Write("curriculum/courses/BlendedLessons.txt", """
            title    Blended
            icon     pig
            lesson   meet   We meet them.
                Balloon pop   6 words
            lesson   use    We use them.
                Remember   earlier
                Jump
            """);
        Assert.Equal(["Vocab Flashcards: cow, pig, duck, horse, sheep, hen", "A rope"], LoadAll()[1].GetMaterialList());
    }

    [Fact]
    public void LanguageCheckAsksTheQuestionOfTheUnitFirst()
    {
        // Words after an answer limit it to these words: "cow" and "pig" get the first question
        // and "duck" the second. The remaining words keep the question from words.tsv, which
        // therefore comes last.
        Write(Unit, File.ReadAllText(Path.Combine(_folder, Unit))
            + "question  What can you see?\nanswer  I can see a _.  cow, pig\nquestion  Where's the _?\nanswer  It's here.  duck\n");
        Write("curriculum/activities/Check.txt", "Check\n    plays  LanguageCheck\n    icon   cow\n");
        WritePicture("LanguageCheck");
        Write("curriculum/courses/BlendedLessons.txt", "title  Blended\nicon  pig\nlesson  meet  We meet them.\n    Check\n");
        var questions = ((LanguageCheckActivityData)Load().DigitalActivities.Single().ActivityData!).Questions;
        Assert.Equal(
            ["What can you see? I can see a _.", "Where's the _? It's here.", "What's this? It's a _."],
            questions.Select(static question => $"{Text(question!.QuestionStructure!)} {Text(question.AnswerStructures.Single()!)}"));

        // The gap for the word is "[input]" in a built sentence; it is turned back into the "_" of
        // the text files to keep the expectations readable.
        static string Text(CurriculumStructure structure) => structure.CreateSentence().Replace("[input]", "_");
    }

    [Theory]
    [InlineData("icon ", "question  What's this?\nanswer  It's an _.\nicon ", "content/words.tsv(1): cow: the article is wrong in \"It's an cow.\"")]
    [InlineData(
        "icon ", "question  What's this?\nanswer  It's a cow.\nicon ",
        "content/curriculum/units/Farm.txt(4): answer: either the question or its answer has \"_\" for the word")]
    [InlineData("icon ", "question  Where's the _?\nicon ", "content/curriculum/units/Farm.txt(3): a question needs an answer")]
    [InlineData(
        "icon ", "question  Where's the _?\nanswer  It's here.  cow\nanswer  It's there.  pig\nicon ",
        "content/curriculum/units/Farm.txt(3): a question with \"_\" has only one answer")]
    [InlineData("icon ", "rhyme  FiveLitleDucks\nicon ", "content/curriculum/units/Farm.txt(3): there is no rhyme \"FiveLitleDucks\"")]
    [InlineData("horse", "hors", "content/curriculum/units/Farm.txt(4): words: \"hors\" is not in words.tsv. Did you mean \"horse\"?")]
    [InlineData(
        ", horse, sheep, hen", "",
        "content/curriculum/courses/BlendedLessons.txt(5): Mini memory: Farm has fewer than 4 words that it can offer beside each other")]
    public void CurriculumBuildReportsMistakesWithFileAndLine(string text, string mistake, string problem)
    {
        Write(Unit, File.ReadAllText(Path.Combine(_folder, Unit)).Replace(text, mistake));
        Assert.Contains(problem, Build().Problems.Select(static found => found.ToString()));
    }

    [Fact]
    public void CurriculumBuildReportsTheTranslationsThatAChangedTextNeeds()
    {
        Write("curriculum/languages/Korean.tsv", Korean);
        Write(Unit, File.ReadAllText(Path.Combine(_folder, Unit)).Replace("Six animals", "Animals"));
        // One changed text causes two problems: its old row in the table no longer matches
        // anything, and the new text has no row. Equal also checks that nothing else is reported,
        // so the rest of the table has to fit the lessons.
        string[] problems =
        [
            "content/curriculum/languages/Korean.tsv(2): Six animals.: no lesson has this English text: correct it, or delete the row",
            "content/curriculum/units/Farm.txt(2): Animals.: curriculum/languages has no translation for Korean",
        ];
        Assert.Equal(problems, Build().Problems.Select(static found => found.ToString()));
    }

    [Fact]
    public void CurriculumBuildRejectsUnsuitableWordsForSounds()
    {
        Write("curriculum/courses/PhonicsCourse.txt", """
            title    Letters
            icon     cow
            group    c a t d o
                week      c a
                week      t d    cat, dog
            example  d      dog, sheep
            lesson   read   We read.
                Jump
            """);
        string[] problems =
        [
            "content/curriculum/courses/PhonicsCourse.txt(5): dog: children cannot build it yet: nobody has taught them the sound /ɒ/ of \"o\"",
            "content/curriculum/courses/PhonicsCourse.txt(6): sheep: it is no clear example of \"d\"",
        ];
        Assert.Equal(problems, Build().Problems.Select(static found => found.ToString()));
    }

    /// <summary>Writes a term of two units and a third one that revises them. The term excludes "Mini memory".</summary>
    private void WriteTermWithRevision()
    {
        Write(Unit, File.ReadAllText(Path.Combine(_folder, Unit)) + "question  What's this? / What is it?\nanswer  It's a _.\n");
        const string Answers = "question  Who's this?\nanswer  It's my _.\nanswer  It's the _.  cat\n";
        Write("curriculum/units/Pets.txt", $"title  Pets\nicon  cat\nwords  goat, dog, cat\n{Answers}");
        // This unit has no words line; its words come from the units that it revises.
        Write("curriculum/units/Again.txt", "title  Again\nicon  cat\nrevises  Farm, Pets\n");
        Write("curriculum/terms.txt", "Term 1\n    icon   cow\n    units  Farm, Pets, Again\n    without  Mini memory\n");
        // These activities are added to those in All.txt, since both files are in the activities
        // folder.
        Write("curriculum/activities/Revision.txt", """
            Remember
                gets   words
                needs  earlier flashcards
                icon   cow
            Ask
                do     Ask "{question}"
                icon   cow
            """);
        foreach (var picture in new[] { "Remember", "Ask" })
            WritePicture(picture);
        Write("curriculum/courses/BlendedLessons.txt", """
            title     Blended
            icon      pig
            lesson    meet   We meet them.
                Remember   earlier
                Ask
                Mini memory / Balloon pop
            revision  one   The first half.
                Balloon pop
            revision  two   The second half.
                Balloon pop   5 words
            """);
    }

    /// <summary>
    /// Single throws if the curriculum has more than one lesson, so tests with several units or
    /// plan entries use LoadAll.
    /// </summary>
    private ClassroomLesson Load() => LoadAll().Single();

    private List<ClassroomLesson> LoadAll()
    {
        // Stopping here on a problem shows its text in the test result and keeps a faulty build
        // from being loaded.
        Assert.Empty(Build().Problems);
        // Some tests load twice, and the collections are static. They are emptied before the new
        // pack is mounted, so that the lessons of the previous build do not remain.
        CollectionManager.Unload();
        ContentPack.Mount(Path.Combine(_folder, "out", "content.pack"));
        CollectionManager.InitializeNonAsync(Collection.All);
        return CollectionManager.CourseCollection.Single().GetAllLessons();
    }

    private ContentReport Build() => ContentBuild.Run(Options());

    /// <summary>
    /// The output folder lies inside the test's own folder, and LoadAll mounts content.pack from
    /// there. Only the curriculum step runs.
    /// </summary>
    private ContentOptions Options() => new() { Sources = _folder, Output = Path.Combine(_folder, "out"), Steps = [new CurriculumStep()] };

    private void WritePicture(string activity) => Write($"assets/Screens/TeacherPlatform/Lessons/Images/Default/{activity}.room", "");

    /// <summary>
    /// Replaces a file that already exists, which is how tests override what the constructor wrote.
    /// Folders are created as needed.
    /// </summary>
    private void Write(string file, string text)
    {
        file = Path.Combine(_folder, file);
        Directory.CreateDirectory(Path.GetDirectoryName(file)!);
        File.WriteAllText(file, text);
    }
}
