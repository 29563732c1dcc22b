using System.Collections;
using System.Collections.Generic;
using System.Linq;
using Client.Learning;
using Client.TeacherPlatform;
using GameEngine;
using GameWorld.Core;
using GameWorld.Learning.Core;
using Tech.General;
using Velmont.Curriculum.Data.Objects;
using static Client.Areas.Guidance.BreadCrumbPhysical;

namespace Client.Areas.Guidance;

// Chooses and loads the word that the trail spells.
public sealed partial class BreadCrumbs
{
    private CurriculumWord? _curriculumWord;
    private WordAssets? _curriculumWordAssets;
    private List<AudioClip?>? _phonemeAudioClips;

    // Set only once all its sounds have loaded.
    private WordTrail? _message;

    /// <summary>Whether the word is laid on new crumbs, and whether letter crumbs are drawn as letters.</summary>
    public bool HasPhonics { get; set; }

    /// <summary>The word that is spelled now, if any.</summary>
    private WordTrail? Message => HasPhonics ? _message : null;

    /// <summary>Whether every phonic of the word has a sound.</summary>
    public static bool CanUsePhonics(CurriculumWord? word, out int lastPhonicIndex)
    {
        lastPhonicIndex = -1;
        if (word?.Phonics is not { Count: > 0 } phonics)
            return false;
        foreach (var phonic in phonics)
        {
            if (phonic is { Grapheme.Symbol: not null, Phoneme: { } phoneme } && CurriculumAssetMap.ContainsId(phoneme.ID))
                continue;
            Log.Error("#BreadCrumbs#[BreadCrumbs] Couldn't generate a phonic breadcrumb trail as the Phonic {0} is missing a PhonemeAssetMapping", phonic);
            return false;
        }

        lastPhonicIndex = phonics.Count - 1;
        return true;
    }

    /// <summary>Chooses a new word and loads its picture and sounds.</summary>
    public IEnumerator LoadCurriculumWordAssets()
    {
        _message = null;
        _phonemeAudioClips = null;
        yield return PrepareCurriculumWord();
        HasPhonics = CanUsePhonics(_curriculumWord, out _);
        if (!HasPhonics)
            yield break;
        yield return PreparePhonics(_curriculumWord!);
        var letters = _curriculumWord!.Phonics!.Zip(_phonemeAudioClips!, static (phonic, sound) => (phonic!.Grapheme!.Symbol!, sound));
        _message = new WordTrail([.. letters], _curriculumWordAssets?.AudioClip);
    }

    /// <summary>Chooses a word of the player's level that the player cannot read yet, and loads its picture and recording.</summary>
    public IEnumerator PrepareCurriculumWord()
    {
        _curriculumWord = ChooseWord();
        _curriculumWordAssets = null;
        if (_curriculumWord == null || !CurriculumAssetMap.ContainsId(_curriculumWord.ID))
            yield break;
        var assets = _curriculumWord.LoadAssets<CurriculumWordAssetMapping, WordAssets>(_owner.Scope);
        yield return assets;
        _curriculumWordAssets = assets.Available ? assets.Value : null;
    }

    public IEnumerator PreparePhonics(CurriculumWord word)
    {
        _phonemeAudioClips = [];
        var sounds = word.Phonics!.Select(phonic => phonic!.Phoneme!.LoadAssets<PhonemeAssetMapping, PhonemeAssets>(_owner.Scope)).ToList();
        yield return NewBarrier([.. sounds]);
        _phonemeAudioClips = sounds.ConvertAll(static sound => sound.Available ? sound.Value.AudioClip : null);
    }

    /// <summary>Continues the word after the letters that are on the trail.</summary>
    public void RecalculateNextLetterInMessage()
    {
        if (Message is not { } message)
            return;
        var letters = 0;
        foreach (var crumb in _trailCrumbs)
        {
            if (crumb.Type == CrumbType.Phoneme)
                letters++;
        }

        message.ContinueAfter(letters);
    }

    /// <summary>Picks one of the scores of the words that the player cannot read yet, and returns the first word with this score that has phonics.</summary>
    private static CurriculumWord? ChooseWord()
    {
        var ids = GameWorldProgression.GetInstance().Progression.CurrentLevel?.GetAllCurriculumWordIDs() ?? [];
        var elements = AdaptiveLearning.GetInstance().GetNonMasteredLearningElements(ids, TrackedLearningCategory.ReadUnderstandWord, null);
        var groups = elements.GroupBy(static element => element.Points).ToList();
        if (groups.Count == 0)
            return null;
        var words = Rand.RandomItem(groups).Select(static element => element.CurriculumObject).OfType<CurriculumWord>();
        return words.FirstOrDefault(static word => word.Phonics?.Count > 0);
    }
}
