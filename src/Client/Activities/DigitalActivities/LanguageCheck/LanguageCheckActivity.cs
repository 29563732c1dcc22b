/*
 * Turns the questions and sentences of a lesson into pages of picture cards and lets the teacher
 * move between them. Loading fetches the assets first, because cards are made only for sentences
 * with a recording, then builds the pages and drops the empty ones. The run shows the first page
 * and waits on the UI, whose arrows call Navigate. The page list and the current index are the
 * shared state; the list must not change once the run has begun.
 */
using System;
using System.Collections;
using System.Collections.Generic;
using System.Linq;
using Client.Activities.Activities2D;
using Client.Activities.Common;
using Client.Activities.DigitalActivities.Common.Scenes;
using Client.CurriculumObjects;
using Client.Entities.ActivityLauncher;
using Client.Learning;
using GameEngine;
using Tech.General;
using Velmont.Curriculum.Data.Objects;
using Narrator = Client.Assets.Activities.VoiceOver.Narrator;
using StudentVoice = Client.Assets.Activities.VoiceOver.Student;

namespace Client.Activities.DigitalActivities.LanguageCheck;

/// <summary>Shows picture cards for the questions and sentences of a lesson. The teacher leads the class; answers are not checked.</summary>
public sealed partial class LanguageCheckActivity(LanguageCheckActivityData activityData, ActivitySequence activity)
    : ActivityMainLoop2D<EmptyScene, LanguageCheckAssetLoader, LanguageCheckActivityData>(activityData, activity, null)
{
    public static readonly string LogPrefix = "#LanguageCheckActivity#[LanguageCheckActivity]";

    /// <summary>Marks words for which a yes-or-no question is answered with no.</summary>
    public const string NegativeTag = "negatives";

    private readonly List<LanguageCheckPage> _pages = [];
    private LanguageCheckUI _ui = null!;
    private int _currentPageIndex;

    /// <summary>
    /// The values are the steps that Navigate adds to the page index, so they must stay -1, 0 and
    /// 1.
    /// </summary>
    public enum PageNavigationDirection
    {
        Left = -1,
        Refresh = 0,
        Right = 1,
    }

    /// <summary>
    /// Throws if there are no pages, so Navigate checks for that before using it.
    /// </summary>
    public LanguageCheckPage CurrentPage => _pages[_currentPageIndex];

    /// <summary>Shows the previous or the next page; if there is none, the current one again.</summary>
    public void Navigate(PageNavigationDirection direction)
    {
        if (_pages.Count == 0)
        {
            _ui.SetState([], null, null, canNavigateLeft: false, canNavigateRight: false, "");
            return;
        }

        var last = _pages.Count - 1;
        // Hides the cards of the old page while the index still points to it.
        SetCardsActive(_currentPageIndex, false);
        // Clamping keeps the index valid at both ends: Left on the first page gives -1, which
        // becomes 0, so the same page is shown again.
        _currentPageIndex = Math.Clamp(_currentPageIndex + (int)direction, 0, last);
        var question = CurrentPage.QuestionStructure;
        // The arrows are offered only where a page follows in that direction. On the second of
        // three pages the index is 1, both are offered and the label is "2/3".
        _ui.SetState(
            CurrentPage.Cards, question, question == null ? null : CurrentPage.Assets.Get<StructureAssets>(question),
            canNavigateLeft: _currentPageIndex > 0, canNavigateRight: _currentPageIndex < last, $"{_currentPageIndex + 1}/{_pages.Count}");
    }

    public void SetCardsActive(int pageIndex, bool active) => _pages[pageIndex].Cards.ForEach(card => card.SetActive(active));

    protected override void CreatePhysicals() => _ui = new LanguageCheckUI(this);

    protected override IEnumerator LoadAllContent()
    {
        yield return base.LoadAllContent();
        yield return DigitalActivitiesUtil.LoadBackground(this, ActivityScene.Layout.SceneBGImage);
        yield return AssetLoader.LoadAll();
        ProcessQuestions();
        ProcessStructures();
        // Pages are added before it is known whether they get cards, so the empty ones are removed
        // here, before the page count and label are used.
        _pages.RemoveAll(static page => !page.IsValid);
        if (_pages.Count == 0)
            Log.Error($"{LogPrefix} No pages created for language check (no valid data)");
        yield return DigitalActivitiesUtil.LoadHidden(this, [.. _pages.SelectMany(static page => page.Cards)]);
    }

    protected override IEnumerator RunActivityInternal()
    {
        yield return base.RunActivityInternal();
        _ui.Instantiate();
        // Refresh adds 0 to the initial index, so this shows the first page, or the empty state if
        // there are no pages.
        Navigate(PageNavigationDirection.Refresh);
        _ui.SetLeftNavigationEvent(() => Navigate(PageNavigationDirection.Left));
        _ui.SetRightNavigationEvent(() => Navigate(PageNavigationDirection.Right));
        yield return _ui;
    }

    private static List<AudioClip> ClipsOf(VoiceOverAssets recording) => [.. recording.AudioClips.OfType<AudioClip>()];

    private void ProcessQuestions()
    {
        foreach (var question in ActivityData.Questions.OfType<CurriculumQuestion>())
        {
            var asked = question.QuestionStructure!;
            var answers = question.AnswerStructures.OfType<CurriculumStructure>().ToList();
            var page = AddPage(asked);
            // Without a gap, the answers' cards share the page's question. With one gap, each card
            // gets its own question. With more, the page stays empty and LoadAllContent removes
            // it.
            if (asked.InputWords.Count == 0)
                answers.ForEach(answer => ProcessStructure(page, answer));
            else if (asked.InputWords.Count == 1)
                ProcessDynamicQuestion(page, asked, answers);
            else
                Log.Error($"{LogPrefix} \"{string.Join(' ', asked.Words)}\" is invalid. Questions with multiple [input]s are not supported.");
        }
    }

    /// <summary>Adds cards for a question with a gap. Each card fills the gap with another word, and its answer is yes or no.</summary>
    private void ProcessDynamicQuestion(LanguageCheckPage page, CurriculumStructure asked, List<CurriculumStructure> answers)
    {
        // Each card carries its own question text and clips, so the page must not show a common
        // one.
        page.QuestionStructure = null;
        foreach (var word in asked.InputWords.Values.First().OfType<CurriculumWord>())
        {
            // Words for which the question has no narrator recording get no card.
            if (answers.Count == 0 || FindNarration(asked, [word]) is not { } voice)
                continue;
            // The first answer is taken as yes and the second as no. A word tagged as negative
            // gets answers[1], but with a single answer each word gets answers[0].
            var answer = answers.Count > 1 && word.Tags?.Contains(NegativeTag) == true ? answers[1] : answers[0];
            if (Loaded<StructureAssets>(answer) is not { VoiceOverAssetsCollection.Count: > 0 } recordings)
                continue;
            var answerClips = ClipsOf(recordings.GetVoiceOverStructureSafe(null, typeof(StudentVoice)));
            page.Cards.Add(new FlashCard(this, PictureOf(word), answerClips, answer.CreateSentence(), ClipsOf(voice), asked.CreateSentence(word)));
        }
    }

    private void ProcessStructures()
    {
        foreach (var structure in ActivityData.Structures.OfType<CurriculumStructure>())
            ProcessStructure(AddPage(question: null), structure);
    }

    /// <summary>Adds a card for each combination of words that can fill a sentence and has been recorded.</summary>
    private void ProcessStructure(LanguageCheckPage page, CurriculumStructure structure)
    {
        foreach (var words in structure.GetAllPermutations())
        {
            // Combinations without a recording are skipped. If the recording has no image of its
            // own, the card shows the picture of the last word, which can't be null because
            // FindNarration rejects lists with a null.
            if (FindNarration(structure, words) is { } voice)
                page.Cards.Add(new FlashCard(this, voice.ComboImage ?? PictureOf(words[^1]!), ClipsOf(voice), structure.CreateSentence(words)));
        }
    }

    private LanguageCheckPage AddPage(CurriculumStructure? question)
    {
        var page = new LanguageCheckPage(question, AssetLoader);
        _pages.Add(page);
        return page;
    }

    /// <summary>Returns the narrator's recording of a sentence with these words, or null.</summary>
    private VoiceOverAssets? FindNarration(CurriculumStructure structure, List<CurriculumWord?> words)
    {
        // A gap without a word can't be matched to a recording, and the ID lookup below would fail
        // on it.
        if (words.Contains(null))
            return null;
        var recordings = Loaded<StructureAssets>(structure)?.GetVoiceOverStructures(words.Select(static word => word!.ID));
        return recordings?.FirstOrDefault(static voice => voice.VoiceOverType == typeof(Narrator));
    }

    private Texture? PictureOf(CurriculumWord word) => Loaded<WordAssets>(word)?.Texture;

    /// <summary>
    /// Gives null both for an ID that was not loaded and for an asset of another type, so callers
    /// handle the two cases alike.
    /// </summary>
    private T? Loaded<T>(CurriculumObject document) where T : MappingInstance => AssetLoader.LoadedAssets.GetValueOrDefault(document.ID) as T;
}
