using System;
using System.Collections.Generic;
using System.IO;
using System.Linq;
using Client.Learning;
using Tech.Localisation;
using Velmont.Curriculum.Data.Documents;
using Velmont.Curriculum.Data.Translatables;
using WrenfoldTools.Code;

namespace WrenfoldTools.Lessons;

// Sentences and questions, with a recording for each word that fits into them.
internal sealed partial class CurriculumBuild
{
    /// <summary>The number of words from which the fireworks game chooses wrong ones, so that it finds some that are not similar to the right one.</summary>
    private const int MaxWrongWords = 8;

    /// <summary>The number of wrong words that the fireworks game offers beside the right one.</summary>
    private const int OfferedWrongWords = 2;

    private static readonly string[] Voices = ["Narrator", "Student", "Robot"];

    /// <summary>The voices of sentences that only lessons use.</summary>
    private static readonly string[] LessonVoices = ["Narrator", "Student"];

    /// <summary>The questions of each unit's language check, by the unit's file.</summary>
    private readonly Dictionary<string, List<DocumentLink<QuestionDocument>>> _questions = new(StringComparer.Ordinal);

    /// <summary>The statement ("say") of each unit that has one, by the unit's file.</summary>
    private readonly Dictionary<string, DocumentLink<StructureDocument>> _statements = new(StringComparer.Ordinal);

    /// <summary>The sentences without a gap that already have recordings.</summary>
    private readonly HashSet<string> _recordedSentences = [];

    private void AddSentences()
    {
        // The language check shows a card for each word that fits into a sentence, so units do not share sentences.
        var homes = _units
            .SelectMany(static unit => unit.List("words").Select(word => (Word: word, unit.File)))
            .DistinctBy(static home => home.Word)
            .ToDictionary();
        var patterns = _words.Values.GroupBy(
            word => (Home: homes.GetValueOrDefault(word.Text, "level " + word.Row.Level), word.Row.Sentence, word.Row.Question));
        var ownQuestions = patterns.ToLookup(
            static pattern => pattern.Key.Home,
            pattern => (Words: pattern.ToArray(), Link: AddPattern(pattern.Key.Home, pattern.Key.Sentence, pattern.Key.Question, [.. pattern])));
        foreach (var unit in _units)
        {
            _questions[unit.File] = AddUnitQuestions(unit, ownQuestions[unit.File]);
            AddUnitSentences(unit);
        }

        // Asked in units that have no common question for all of their words.
        foreach (var culture in Cultures.All)
            _voices.Say("Narrator", UnitQuestion.Prompt, UnitQuestion.Prompt, culture);
    }

    /// <summary>
    /// Adds the questions that a unit teaches. Returns them, followed by its words' own questions, except those whose words are all in the taught answers.
    /// </summary>
    private List<DocumentLink<QuestionDocument>> AddUnitQuestions(
        SheetEntry unit, IEnumerable<(TaughtWord[] Words, DocumentLink<QuestionDocument> Link)> questionsOfWords)
    {
        var taught = UnitQuestion.ReadAll(unit);
        var answered = taught.SelectMany(static question => question.Answers).SelectMany(static answer => answer.Words).ToHashSet();
        return
        [
            .. taught.Select(question => AddUnitQuestion(unit, question)),
            .. questionsOfWords.Where(own => !Array.TrueForAll(own.Words, word => answered.Contains(word.Text))).Select(static own => own.Link),
        ];
    }

    /// <summary>Adds a question that a unit teaches, with its answers.</summary>
    private DocumentLink<QuestionDocument> AddUnitQuestion(SheetEntry unit, UnitQuestion question)
    {
        var key = $"{unit.File}/{question.Text.British}";
        var name = $"{question.Text.British} ({Path.GetFileNameWithoutExtension(unit.File)})";
        foreach (var answer in question.Answers)
            CheckAnswer(question, answer);
        var asked = question.HasGap
            ? AddSentence(key, name, question.Text, WordsOf(question.Answers[0]), LessonVoices)
            : AddFixedSentence(question.Text);
        var answers = question.Answers.Select(answer => question.HasGap
            ? AddFixedSentence(answer.Text)
            : AddSentence($"{key}/{answer.Text.British}/{answer.Text.American}", answer.Text.British, answer.Text, WordsOf(answer), LessonVoices));
        return _documents.Add(key, () => new QuestionDocument { Name = name, QuestionStructure = asked, AnswerStructures = [.. answers] });
    }

    private TaughtWord[] WordsOf(UnitAnswer answer) => [.. answer.Words.Select(_words.GetValueOrDefault).OfType<TaughtWord>()];

    private void CheckAnswer(UnitQuestion question, UnitAnswer answer)
    {
        var hasGap = answer.Text.British.Contains('_', StringComparison.Ordinal);
        if (hasGap == question.HasGap)
            Report("either the question or its answer has \"_\" for the word");
        if (answer.Words.Count == 0)
            Report("no word of the unit is left for it");
        foreach (var unknown in answer.Words.Where(word => !_words.ContainsKey(word)))
            Report($"\"{unknown}\" is not in {WordCatalog.File}");

        void Report(string reason) => context.Problem(answer.Line.File, answer.Line.Line, answer.Line.Name, reason);
    }

    /// <summary>Adds the sentence that presents some words, the question that it answers, and a form with a gap.</summary>
    /// <param name="home">The file of the unit that teaches the words, or else their level.</param>
    private DocumentLink<QuestionDocument> AddPattern(string home, EnglishText sentence, EnglishText asked, IReadOnlyList<TaughtWord> words)
    {
        var key = $"{home}/{sentence.British}/{sentence.American}/{asked.British}";
        var parts = sentence.British.Split(' ');
        var name = $"{sentence.British} ({Path.GetFileNameWithoutExtension(home)})";
        var gap = GapIn(parts);
        var structure = AddSentence(key, name, sentence, words, Voices);
        int[] gaps = HasSecondGap(sentence, words) ? [gap - 1, gap] : [gap];
        _documents.Add(
            key,
            () => new ClozeStructureDocument { Name = name, Structure = structure, ClozeIndices = [.. gaps], DistractionWords = [.. WrongWords(words)] });
        return _documents.Add(
            key, () => new QuestionDocument { Name = name, QuestionStructure = AddFixedSentence(asked), AnswerStructures = [structure] });
    }

    /// <summary>Adds the further sentences of a unit's language check: a statement ("say") and a yes-or-no question ("ask").</summary>
    private void AddUnitSentences(SheetEntry unit)
    {
        TaughtWord[] words = [.. unit.List("words").Select(_words.GetValueOrDefault).OfType<TaughtWord>()];
        foreach (var name in new[] { "say", "ask" })
        {
            if (unit.Entries(name).ElementAtOrDefault(1) is { } second)
                throw second.Fault($"a unit has only one \"{name}\"");
        }

        if (unit.Find("say") is { } said)
            _statements[unit.File] = AddSentence($"{unit.File}/{said.Text}", said.Text, EnglishText.Read(said.Text), words, LessonVoices);
        if (unit.Find("ask") is not { } asked)
            return;
        if (asked.Cells() is not [var question, var yes, var no])
            throw asked.Fault("it needs a question with \"_\" for the word, what is answered for yes, and what for no");
        foreach (var unknown in unit.List("no").Except(words.Select(static word => word.Text)))
            context.Problem(unit.File, unit.Find("no")!.Line, "no", $"\"{unknown}\" is not among the words of the unit");
        var key = $"{unit.File}/{question}";
        var link = _documents.Add(key, () => new QuestionDocument
        {
            Name = question,
            QuestionStructure = AddSentence(key, question, EnglishText.Read(question), words, LessonVoices),
            AnswerStructures = [AddFixedSentence(EnglishText.Read(yes)), AddFixedSentence(EnglishText.Read(no))],
        });
        _questions[unit.File].Add(link);
    }

    /// <summary>Adds a sentence with a gap, and a recording of it for each word.</summary>
    private DocumentLink<StructureDocument> AddSentence(
        string key, string name, EnglishText sentence, IReadOnlyList<TaughtWord> words, string[] voices)
    {
        foreach (var word in words)
            CheckArticle(sentence, word.Row);
        var gap = GapIn(sentence.British.Split(' '));
        var structure = _documents.Add(key, () => new StructureDocument
        {
            Name = name,
            StructureWords = StructureWords(new EnglishText(WithInput(sentence.British), WithInput(sentence.American))),
            InputWords = { [gap] = [.. words.Select(static word => word.Link)] },
        });
        _assets.Add<StructureAssetMapping>(structure, new
        {
            VoiceOverStructures = voices.SelectMany(voice => words.Select(word => new
            {
                InputWordIds = new[] { word.Link.ID.ToString() },
                VoiceOverType = VoiceType(voice),
                AudioClipPaths = new[] { Say(voice, sentence.With(word.Text, word.Row.American)) },
            })),
        });
        return structure;

        static string WithInput(string text) => text.Replace("_", "[input]", StringComparison.Ordinal);
    }

    /// <summary>Reports "a apple" and "an pear" in both kinds of English.</summary>
    private void CheckArticle(EnglishText sentence, WordRow word)
    {
        foreach (var culture in Cultures.All)
        {
            var text = culture == Cultures.American ? sentence.American : sentence.British;
            var wrongArticle = _wordsAfterAn.Contains(word.In(culture)) ? "a" : "an";
            if ($" {text.ToLowerInvariant()}".Contains($" {wrongArticle} _", StringComparison.Ordinal))
            {
                var wrong = text.Replace("_", word.In(culture), StringComparison.Ordinal);
                context.Problem(WordCatalog.File, word.Line, word.Word, $"the article is wrong in \"{wrong}\"");
            }
        }
    }

    /// <summary>Adds a sentence without a gap.</summary>
    private DocumentLink<StructureDocument> AddFixedSentence(EnglishText sentence)
    {
        var isNew = _recordedSentences.Add(sentence.British);
        var link = _documents.Add(sentence.British, () => new StructureDocument { Name = sentence.British, StructureWords = StructureWords(sentence) });
        if (isNew)
        {
            _assets.Add<StructureAssetMapping>(link, new
            {
                VoiceOverStructures = Voices.Select(voice => new
                {
                    VoiceOverType = VoiceType(voice),
                    AudioClipPaths = new[] { Say(voice, sentence) },
                }),
            });
        }

        return link;
    }

    /// <summary>Records a text in both teaching cultures, under its British name.</summary>
    private string Say(string voice, EnglishText text)
    {
        // Some activities find a recording by the text that they show, which can be the American one. Its key exists in both teaching cultures.
        if (text.American != text.British)
        {
            foreach (var culture in Cultures.All)
                _voices.Say(voice, text.American, text.American, culture);
        }

        _voices.Say(voice, text.British, text.American, Cultures.American);
        return _voices.Say(voice, text.British, text.British, Cultures.British);
    }

    /// <summary>Chooses the words that a game offers beside the right one. Nearly all fit into the gap, so that only the picture tells the answer.</summary>
    private string[] WrongWords(IReadOnlyList<TaughtWord> words)
    {
        var first = words[0].Row;
        var sentence = first.Sentence.British;
        // Any noun fits after "the" and "my", but not after "a" or "an". Words with the same sentence come first, because "They're my _." needs a plural.
        var article = ArticleIn(first.Sentence);
        var takesAllNouns = article is "the" or "my";
        var ofSameSentence = _words.Values.Where(word => word.Row.Sentence.British == sentence && (takesAllNouns || word.Row.Kind == first.Kind));
        // Without an article, words fit that need none themselves: "It's time for milk."
        var others = _words.Values.Where(word => word.Row.Kind == first.Kind
            && (takesAllNouns || (article == null && ArticleIn(word.Row.Sentence) == null)));
        // The game removes the right word from the list by its spelling, so words with two spellings are left out.
        var fitting = words.Concat(ofSameSentence.OrderBy(IsOfOtherLevel)).Concat(others.OrderBy(IsOfOtherLevel))
            .Where(static word => word.Row.American == word.Text)
            .Distinct();
        var chosen = new List<TaughtWord>();
        foreach (var word in fitting)
        {
            if (chosen.Count < MaxWrongWords && (SuitsWell(word) || words.Any(HasTooFew)))
                chosen.Add(word);
        }

        // Words without a level are only used in lessons, which have no games with gaps.
        foreach (var word in words.Where(word => word.Row.Level.Length > 0 && HasTooFew(word)))
            context.Problem(WordCatalog.File, word.Row.Line, word.Text, $"too few other words fit into \"{sentence}\"");
        return [.. chosen.Select(static word => word.Text)];

        bool IsOfOtherLevel(TaughtWord word) => word.Row.Level != first.Level;

        // Other words only make up the number that is needed, because many answer another question: "It's paper." does not tell the time of day.
        bool SuitsWell(TaughtWord word) => words.Contains(word) || (word.Row.Sentence.British == sentence && !IsOfOtherLevel(word));

        bool HasTooFew(TaughtWord answer) => chosen.Count(word => word != answer && !AreSimilar(word, answer)) < OfferedWrongWords;
    }

    /// <summary>Whether the word before the gap, such as "a" or "my", is a gap too, which is too difficult for words of the first levels.</summary>
    private static bool HasSecondGap(EnglishText sentence, IReadOnlyList<TaughtWord> words) =>
        ArticleIn(sentence) != null && !words.Any(static word => word.Row.Level is "Intro" or "A" or "B");

    /// <summary>Returns "a", "an", "my" or "the" if it stands before the gap.</summary>
    private static string? ArticleIn(EnglishText sentence)
    {
        var parts = sentence.British.Split(' ');
        var gap = GapIn(parts);
        return gap > 0 && parts[gap - 1] is "a" or "an" or "my" or "the" ? parts[gap - 1] : null;
    }

    private static int GapIn(string[] parts) => Array.FindIndex(parts, static part => part.Contains('_', StringComparison.Ordinal));

    private static TeachingTranslatable<List<string>> StructureWords(EnglishText text) =>
        new([.. text.British.Split(' ')]) { [TeachingCulture.EnglishUs] = [.. text.American.Split(' ')] };

    private static string VoiceType(string voice) => "Client.Assets.Activities.VoiceOver." + voice;
}
