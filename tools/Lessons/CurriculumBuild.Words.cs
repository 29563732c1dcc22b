/*
 * Adds the words of the curriculum with the phonics, phonemes and graphemes that spell them, their
 * recordings and their pictures. AddWords works out the sounds of all words; AddWord then has
 * Spell split each word, turns the parts into phonics through AddPhonic and maps the assets.
 * Similar words are related last, once all documents exist. The results stay in _words and
 * _wordsAfterAn, while AddWords itself needs _units to be filled.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using Client.Activities.DigitalActivities.LanguageCheck;
using Client.Learning;
using Tech.General;
using Tech.Localisation;
using Velmont.Curriculum.Data.Documents;
using Velmont.Curriculum.Data.Translatables;
using WrenfoldTools.Code;
using WrenfoldTools.Content;
using WrenfoldTools.Sound;

namespace WrenfoldTools.Lessons;

// Words, with their pictures, recordings and phonics.
internal sealed partial class CurriculumBuild
{
    /// <summary>All words by their British spelling.</summary>
    private readonly Dictionary<string, TaughtWord> _words = new(StringComparer.Ordinal);

    /// <summary>The words, in both kinds of English, that follow "an" and not "a".</summary>
    private readonly HashSet<string> _wordsAfterAn = new(StringComparer.Ordinal);

    /// <summary>The phonemes that already have a recording.</summary>
    private readonly HashSet<string> _recordedPhonemes = [];

    private void AddWords(IReadOnlyList<WordRow> words)
    {
        var answeredWithNo = _units.SelectMany(static unit => unit.List("no")).ToHashSet(StringComparer.Ordinal);
        // The sounds are looked up for the whole list at once, and the loop below matches them to
        // their words by position, so both must keep the same order.
        var sounds = Cultures.All.ToDictionary(
            static culture => culture, culture => _spelling.SoundsOf([.. words.Select(word => word.In(culture))], culture));
        // The developers' menus find a few words by fixed ids. Any words will do.
        var fixedIds = table.FixedDocuments.Where(static document => document.Kind == "Word").Select(static document => document.DocumentId).ToArray();
        foreach (var (index, word) in words.Index())
        {
            var soundsOfWord = Cultures.All.ToDictionary(static culture => culture, culture => sounds[culture][index]);
            // The first sound decides, not the first letter, so a word can follow "an" in one
            // culture only. Each word needs at least one phoneme here.
            foreach (var culture in Cultures.All.Where(culture => SpellingCatalog.IsVowel(soundsOfWord[culture][0])))
                _wordsAfterAn.Add(word.In(culture));
            string[] tags = answeredWithNo.Contains(word.Word) ? [LanguageCheckActivity.NegativeTag] : [];
            // The first words take the fixed ids by position; the rest get null, so that
            // DocumentCatalog derives an id from the spelling. With two fixed ids, the words at 0
            // and 1 take them and the word at 2 does not. Reordering the first rows therefore
            // changes ids.
            _words[word.Word] = AddWord(word, soundsOfWord, tags, fixedIds.ElementAtOrDefault(index));
        }

        // Relating needs the documents of both words, so it waits for the loop above. Each pair is
        // stored in both directions, which lets AreSimilar look at one word only.
        foreach (var (one, other) in SimilarWordTable.Read(context, _words.Keys))
        {
            Relate(_words[one].Link, _words[other].Link);
            Relate(_words[other].Link, _words[one].Link);
        }
    }

    private void Relate(DocumentLink<CurriculumWordDocument> word, DocumentLink<CurriculumWordDocument> other) =>
        ((CurriculumWordDocument)_documents.Get(word)).RelatedWords.Add(other);

    private bool AreSimilar(TaughtWord word, TaughtWord other) =>
        ((CurriculumWordDocument)_documents.Get(word.Link)).RelatedWords.Exists(related => related.ID == other.Link.ID);

    /// <param name="sounds">The phonemes of the word in each teaching culture.</param>
    private TaughtWord AddWord(WordRow word, Dictionary<string, string[]> sounds, string[] tags, string? id)
    {
        var spelled = Cultures.All.ToDictionary(static culture => culture, culture => Spell(word, sounds[culture], culture));
        var phonics = Cultures.All.ToDictionary(static culture => culture, culture => spelled[culture].Select(AddPhonic).ToList());
        var text = new TeachingTranslatable<string>(word.Word);
        // The American text is set only where the spelling differs, but the phonics below get an
        // American entry in any case, because the same spelling can have other sounds.
        if (word.American != word.Word)
            text[TeachingCulture.EnglishUs] = word.American;
        var link = _documents.Add(word.Word, () => new CurriculumWordDocument
        {
            Name = word.Word,
            Tags = new TagCollection(tags),
            PartOfSpeech = word.Kind,
            Text = text,
            Phonics = new(phonics[Cultures.British]) { [TeachingCulture.EnglishUs] = phonics[Cultures.American] },
        }, id);
        AddAssets(word, link);
        // This merges the parts of both cultures, whereas SharedPhonics keeps their overlap:
        // British parts x and y with American parts x and z give x, y and z here, but only x
        // there.
        string[] parts = [.. Cultures.All.SelectMany(culture => spelled[culture]).Select(static part => part.Key).Distinct()];
        return new TaughtWord(word, link, parts, SharedPhonics(spelled));
    }

    /// <summary>
    /// Null and an empty result both count as failure. The word is then reported but still added,
    /// without phonics for this culture, so that the run can go on to find further mistakes.
    /// </summary>
    private IReadOnlyList<SpelledSound> Spell(WordRow word, string[] sounds, string culture)
    {
        if (_spelling.Spell(word.In(culture), sounds, culture) is { Count: > 0 } spelled)
            return spelled;
        var reason = $"{SpellingCatalog.File} does not say how its letters become {string.Join(' ', sounds)}. "
            + $"If these sounds are wrong, write the right ones into {PronunciationTable.File}";
        context.Problem(WordCatalog.File, word.Line, word.In(culture), reason);
        return [];
    }

    private DocumentLink<PhonicDocument> AddPhonic(SpelledSound part)
    {
        var phoneme = _documents.Add(part.Sound, () => new PhonemeDocument { Name = $"/{part.Sound}/" });
        // Add returns true only for a new phoneme, so it is recorded once, by the rule of the
        // first part that has the sound. Other letters with the same sound share that recording.
        if (_recordedPhonemes.Add(part.Sound))
            _assets.Add<PhonemeAssetMapping>(phoneme, new { AudioClipPath = _voices.Sound(part.Rule) });
        return _documents.Add(part.Key, () => new PhonicDocument
        {
            Name = $"{part.Letters} /{part.Sound}/",
            PhonemeDocument = phoneme,
            GraphemeDocument = _documents.Add(part.Letters, () => new GraphemeDocument { Name = part.Letters, Symbol = part.Letters }),
        });
    }

    /// <summary>The phonics that a word has in both teaching cultures.</summary>
    private Dictionary<string, DocumentLink<PhonicDocument>> SharedPhonics(Dictionary<string, IReadOnlyList<SpelledSound>> spelled)
    {
        var american = spelled[Cultures.American].Select(static part => part.Key).ToHashSet(StringComparer.Ordinal);
        var shared = new Dictionary<string, DocumentLink<PhonicDocument>>(StringComparer.Ordinal);
        // AddWord has already added these phonics, so AddPhonic only returns their links.
        foreach (var part in spelled[Cultures.British].Where(part => american.Contains(part.Key)))
            shared[part.Key] = AddPhonic(part);
        return shared;
    }

    private void AddAssets(WordRow word, DocumentLink<CurriculumWordDocument> link)
    {
        var picture = PictureSources.Words + AssetHelper.SanitizeMemberName(word.Word);
        if (IconBuilder.SourceOf(context, word.Word) == null)
            context.Problem(WordCatalog.File, word.Line, word.Word, $"there is no picture {picture}");
        var clip = Say("Narrator", new EnglishText(word.Word, word.American));
        _assets.Add<CurriculumWordAssetMapping>(link, new { AudioClipPath = clip, TexturePath = picture + ".png" });
    }
}
