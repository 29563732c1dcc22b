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

/// <summary>Picture cards for the questions and sentences of a lesson. The teacher leads; nothing is judged.</summary>
public sealed class LanguageCheckActivity(LanguageCheckActivityData activityData, ActivitySequence activity)
    : ActivityMainLoop2D<EmptyScene, LanguageCheckAssetLoader, LanguageCheckActivityData>(activityData, activity, null)
{
    private const string LogPrefix = "#LanguageCheckActivity#[LanguageCheckActivity]";

    public LanguageCheckUI UI { get; private set; } = null!;

    protected override void CreatePhysicals() => UI = new LanguageCheckUI(this);

    protected override IEnumerator LoadAllContent()
    {
        yield return base.LoadAllContent();
        yield return DigitalActivitiesUtil.LoadBackground(this, ActivityScene.SceneLayout.SceneBGImage);
        yield return AssetLoader.LoadAll();
        var pages = ActivityData.Questions.OfType<CurriculumQuestion>().Select(ProcessQuestion)
            .Concat(ActivityData.Structures.OfType<CurriculumStructure>().Select(structure => new LanguageCheckPage(null, ProcessStructure(structure))));
        UI.Pages.AddRange(pages.Where(static page => page.Cards.Count > 0));
        if (UI.Pages.Count == 0)
            Log.Error($"{LogPrefix} No pages created for language check (no valid data)");
    }

    protected override IEnumerator RunActivityInternal()
    {
        yield return base.RunActivityInternal();
        UI.Instantiate();
        UI.Navigate(0);
        yield return UI;
    }

    private LanguageCheckPage ProcessQuestion(CurriculumQuestion question)
    {
        var asked = question.QuestionStructure!;
        var answers = question.AnswerStructures.OfType<CurriculumStructure>().ToList();
        if (asked.InputWords.Count == 0)
            return new LanguageCheckPage(FixedSentence(asked, typeof(Narrator)), [.. answers.SelectMany(ProcessStructure)]);
        if (asked.InputWords.Count == 1)
            return new LanguageCheckPage(null, ProcessDynamicQuestion(asked, answers));
        Log.Error($"{LogPrefix} \"{string.Join(' ', asked.Words)}\" is invalid. Questions with multiple [input]s are not supported.");
        return new LanguageCheckPage(null, []);
    }

    /// <summary>The question changes with the card; the answer is yes or no.</summary>
    private List<LanguageCheckPage.Entry> ProcessDynamicQuestion(CurriculumStructure asked, List<CurriculumStructure> answers)
    {
        var cards = new List<LanguageCheckPage.Entry>();
        foreach (var word in asked.InputWords.Values.First().OfType<CurriculumWord>())
        {
            if (answers.Count == 0 || Narrated(asked, [word]) is not { } voice)
                continue;
            var answer = answers[answers.Count > 1 && word.Tags?.Contains("negatives") == true ? 1 : 0];
            cards.Add(new(PictureOf(word), FixedSentence(answer, typeof(StudentVoice)), new(asked.CreateSentence(word), voice.AudioClips)));
        }

        return cards;
    }

    private List<LanguageCheckPage.Entry> ProcessStructure(CurriculumStructure structure)
    {
        var cards = new List<LanguageCheckPage.Entry>();
        foreach (var words in structure.GetAllPermutations())
        {
            if (words.Count > 0 && Narrated(structure, words) is { } voice)
                cards.Add(new(voice.ComboImage ?? PictureOf(words[^1]!), new(structure.CreateSentence(words), voice.AudioClips)));
        }

        return cards;
    }

    private LanguageCheckPage.Sentence FixedSentence(CurriculumStructure structure, Type voice) => new(
        string.Join(' ', structure.Words),
        Loaded<StructureAssets>(structure) is { VoiceOverAssetsCollection.Count: > 0 } assets ? assets.GetVoiceOverStructureSafe(null, voice).AudioClips : []);

    /// <summary>The narrator's recording of a sentence with these words, if there is one.</summary>
    private VoiceOverAssets? Narrated(CurriculumStructure structure, List<CurriculumWord?> words) => words.Contains(null) ? null
        : Loaded<StructureAssets>(structure)?.GetVoiceOverStructures(words.Select(static word => word!.ID))
            .FirstOrDefault(static voice => voice.VoiceOverType == typeof(Narrator));

    private Texture? PictureOf(CurriculumWord word) => Loaded<WordAssets>(word)?.Texture;

    private T? Loaded<T>(CurriculumObject document) where T : MappingInstance => AssetLoader.LoadedAssets.GetValueOrDefault(document.ID) as T;
}
