using System.Collections;
using System.Collections.Generic;
using System.Linq;
using Client.Activities.Activities2D;
using Client.Activities.DigitalActivities.Common;
using Client.Entities.ActivityLauncher;
using Client.Layouts.Activities.LanguageRevision.LanguageRevisionScene;
using GameEngine;
using Tech.Engine;
using Tech.Flow;
using Tech.General;
using Tech.Localisation;
using Velmont.Curriculum.Data.Objects;

namespace Client.Activities.DigitalActivities.LanguageRevision;

/// <summary>One question, and its answers with their pictures, one after the other. Each bubble speaks when it is tapped.</summary>
public sealed class LanguageRevisionActivity(LanguageRevisionActivityData activityData, ActivitySequence activity)
    : ActivityMainLoop2D<LanguageRevisionScene, LanguageRevisionAssetLoader, LanguageRevisionActivityData>(activityData, activity, null)
{
    private const string LogPrefix = "#LanguageRevision#[LanguageRevision]";

    private readonly List<SentenceData> _responses = [];
    private SentenceData? _question;
    private int _currentResponseIndex;

    public Narration Narration => field ??= new Narration(this);

    public IReadOnlyList<SentenceData> Responses => _responses;

    private LanguageRevisionSceneLayout Layout => ActivityScene.SceneLayout;

    protected override IEnumerator LoadAllContent()
    {
        yield return base.LoadAllContent();
        var input = ActivityData.LanguageRevisionData;
        if (input.Question is { } question)
            _question = LoadQuestion(question);
        foreach (var response in input.Responses)
            _responses.AddRange(response.InputResponses.OfType<CurriculumWord>().Select(word => LoadResponse(response, word.Text!)).OfType<SentenceData>());
        if (_responses.Count == 0)
            Log.Error($"{LogPrefix} No responses for language revision input");
        var clips = _responses.SelectMany(static each => each.Clips).Concat(_question?.Clips ?? []);
        yield return NewBarrier([.. clips, .. _responses.Select(static each => each.Image)]);
    }

    protected override IEnumerator RunActivityInternal()
    {
        yield return base.RunActivityInternal();
        Layout.QuestionSceneObject.Active = _question != null;
        Layout.QuestionText.Text = _question?.Text ?? "";
        Layout.QuestionButton.Clicked += () => Play(_question!, Layout.QuestionText);
        Layout.ResponseButton.Clicked += PlayResponse;
        Layout.ResponseImage.Get<UiButton>()!.Clicked += PlayResponse;
        Layout.LeftArrowButton.Clicked += () => ShowResponse(_currentResponseIndex - 1);
        Layout.RightArrowButton.Clicked += () => ShowResponse(_currentResponseIndex + 1);
        if (_responses.Count > 0)
            ShowResponse(0);
        yield return NewTransient();
    }

    private SentenceData LoadQuestion(SentenceInputData question)
    {
        var key = SentenceKeys.GetAudioClip(SentenceKeys.GetSpeakerType(question.Speaker), question.Text[TeachingCulture.EnglishUk] ?? "");
        if (key == null)
            Log.Error($"{LogPrefix} No asset for sentence: {question}");
        return new SentenceData($"{question}", key == null ? [] : [Asset.LoadAsync<AudioClip>(key, this)], null);
    }

    /// <returns>Null for a word without a picture.</returns>
    private SentenceData? LoadResponse(SentenceInputData response, string word)
    {
        if (SentenceKeys.GetPictureAssetKey(word) is not { } picture)
            return null;
        var text = $"{response}" is { Length: > 0 } format ? string.Format(format, word) : word;
        var clips = SentenceKeys.GetSentenceParts(text, SentenceKeys.GetSpeakerType(response.Speaker));
        return new SentenceData(text, clips.ConvertAll(key => Asset.LoadAsync<AudioClip>(key, this)), Asset.LoadAsync<Texture>(picture, this));
    }

    private void ShowResponse(int index)
    {
        Narration.Stop();
        _currentResponseIndex = index;
        Layout.ResponseSceneObject.Active = Layout.ResponseImage.SceneObject.Active = true;
        Layout.ResponseText.Text = _responses[index].Text;
        Layout.ResponseImage.Texture = _responses[index].Image!.Value;
        Layout.LeftArrowButton.SceneObject.Active = index > 0;
        Layout.RightArrowButton.SceneObject.Active = index < _responses.Count - 1;
        Flourish.Arrive(Layout.ResponseImage.SceneObject);
    }

    private void PlayResponse()
    {
        Flourish.Bounce(Layout.ResponseImage.SceneObject);
        Play(_responses[_currentResponseIndex], Layout.ResponseText);
    }

    private void Play(SentenceData sentence, UiText text) =>
        Narration.Start(() => Narration.Say(text.SceneObject, sentence.Clips.Select(static clip => clip.Value)));

    public sealed record SentenceData(string Text, List<Future<AudioClip>> Clips, Future<Texture>? Image);
}
