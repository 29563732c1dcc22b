using System;
using System.Collections;
using System.Collections.Generic;
using System.Linq;
using Client.Account;
using Client.Learning;
using Client.Localisation;
using Client.ParentDashboard;
using Client.Screens.Common;
using GameEngine;
using GameWorld.Core;
using GameWorld.Learning.Core;
using Tech.Engine;
using Tech.Flow;
using Tech.Localisation;
using Velmont.Curriculum.Data.Objects;

namespace Client.Screens.MiniReport;

/// <summary>A short report on the current session, with words that the child has answered correctly and words that need more practice.</summary>
/// <param name="sessionResults">The learning elements with correct answers.</param>
/// <param name="elementsThatRequireWork">The learning elements that need more practice.</param>
/// <param name="timeExpired">Whether the play time is over. The report then stays open if the question for parents is not answered.</param>
public sealed class MiniReportScreen(
    IEnumerable<LearningElementResult> sessionResults, IEnumerable<LearningElementResult> elementsThatRequireWork, bool timeExpired) : Screen
{
    public const int MaxVocabContent = 6;

    private const int MinimumReportedMinutes = 5;

    private readonly List<MiniReportProgressData> _progress =
        [.. sessionResults.Select(static result => result.LearningElement).GroupBy(TextOf, static (text, elements) => Describe(text, elements))];

    /// <summary>The words that need more practice. A word can have two entries, one for reading and one for listening.</summary>
    private readonly List<MiniReportProgressData> _wordsToPractise =
        [.. elementsThatRequireWork.Take(MaxVocabContent).Select(static result => Describe(TextOf(result.LearningElement), [result.LearningElement]))];

    private MiniReportUI _ui = null!;
    private MiniReportVocabContent _largeMaster = null!;
    private MiniReportVocabContent _smallMaster = null!;
    private EnglishSkillIcon _iconMaster = null!;
    private Transient? _exit;

    /// <summary>The ways to leave the report.</summary>
    public enum MiniReportScreenResult
    {
        Closed,
        ToParentDashboard,
    }

    /// <summary>The user's choice, valid after the screen has been deleted.</summary>
    public MiniReportScreenResult Result { get; private set; }

    public bool UserMadeProgressInSession => _progress.Count > 0;

    public static MiniReportScreen Create(bool timeExpired)
    {
        var results = SessionProgressionTracker.GetSessionResults();
        var progress = results.FindAll(static result => result.Result > 0);
        var work = results.FindAll(static result => result.Result == 0 && !result.LearningElement.IsMastered);
        work.AddRange(FillUpImprovementContents(MaxVocabContent - work.Count, results.ConvertAll(static result => result.LearningElement)));
        return new MiniReportScreen(progress, work, timeExpired);
    }

    /// <summary>Returns words of the current level that have not been mastered yet, those with the most progress first.</summary>
    public static List<LearningElementResult> FillUpImprovementContents(int numberRequired, List<LearningElement> exclude)
    {
        var words = GameWorldProgression.GetInstance().Progression.CurrentLevel.GetReportedWords().ConvertAll(static word => word.ID);
        return AdaptiveLearning.GetInstance().GetExtraNonMasteredLearningElements(numberRequired, words, exclude)
            .ConvertAll(static element => new LearningElementResult(element, 0));
    }

    protected override void CreatePhysicals()
    {
        _ui = new MiniReportUI(this);
        _largeMaster = new MiniReportVocabContent(isSmallVersion: false, this);
        _smallMaster = new MiniReportVocabContent(isSmallVersion: true, this);
        _iconMaster = new EnglishSkillIcon(this);
    }

    protected override IEnumerator LoadAllContent()
    {
        yield return base.LoadAllContent();
        var skills = _progress.Concat(_wordsToPractise).SelectMany(static word => word.EnglishSkills).Distinct();
        yield return NewBarrier([.. skills.Select(skill => skill.GetIconFuture(this))]);
    }

    protected override void PostLoad()
    {
        base.PostLoad();
        _ui.Instantiate();
        var layout = _ui.Layout;
        var name = Pellora.WorldService!.Avatar.StudentData.Name ?? "";
        layout.TitleNameText.Text = LanguageExtensionsShared.GetNamePossessive(name, LocalisationManager.Language);
        layout.InTheLastMinutesText.Text =
            string.Format(Strings.MiniReport.LastMinutesMadeProgress, Math.Max(MinimumReportedMinutes, SessionProgressionTracker.GetTrackedMinutes()), name);
        layout.NoProgressionSceneObject.Active = !UserMadeProgressInSession;
        layout.ContinuePlayingSceneObject.Active = _wordsToPractise.Count > 0;
        layout.ContinueLearningButton.OnClick += () => Leave(() => NewCoroutine(ContinueLearning));
        layout.ParentDashboardButton.OnClick += () =>
            Leave(() => ParentAuthenticationScreen.Overlay(OnGateAnswered, ParentAuthenticationScreen.Mode.Dashboard));
        foreach (var word in _progress.Take(MaxVocabContent))
            AddWord(word, _largeMaster, layout.ProgressPanel);
        foreach (var word in _wordsToPractise)
            AddWord(word, _smallMaster, layout.ContinueToImprovePanel);
    }

    private static string TextOf(LearningElement element) => (element.CurriculumObject as CurriculumWord)?.Text ?? element.CurriculumObject.Name ?? "";

    private static MiniReportProgressData Describe(string text, IEnumerable<LearningElement> elements) =>
        new(text, [.. elements.SelectMany(static element => element.Category.GetEnglishSkills())]);

    private void AddWord(MiniReportProgressData word, MiniReportVocabContent master, SceneObject panel)
    {
        var entry = master.Clone();
        entry.Initialize(word.Name);
        entry.SetParentAndReset(panel);
        foreach (var skill in word.EnglishSkills)
        {
            var icon = _iconMaster.Clone();
            icon.SetIcon(Assets.Get<Sprite>(skill.GetIconKey()!));
            icon.SetParentAndReset(entry.IconsGroup);
        }
    }

    /// <summary>Starts to leave the screen, unless the user is already leaving it.</summary>
    private void Leave(Func<Transient> startExit)
    {
        if (IsNullOrDeleted(_exit))
            _exit = startExit();
    }

    private IEnumerator ContinueLearning()
    {
        yield return _ui.AnimateDown();
        ScreenManager.Back(this);
    }

    private void OnGateAnswered(ParentAuthenticationScreen.AuthenticationResult answer)
    {
        if (answer == ParentAuthenticationScreen.AuthenticationResult.Confirmed)
        {
            Result = MiniReportScreenResult.ToParentDashboard;
            // The caller restarts the program, whose welcome screen then opens the dashboard.
            WelcomeScreen.IsDashboardRequested = true;
        }
        else if (timeExpired)
        {
            return;
        }

        ScreenManager.Back(this);
    }
}
