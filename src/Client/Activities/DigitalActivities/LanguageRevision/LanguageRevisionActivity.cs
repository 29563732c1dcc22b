/*
 * Loads a question and its illustrated answers, then lets the user step through the answers with
 * two arrows. LoadAllContent fills _sentencePair, and RunActivityInternal needs it complete,
 * because it takes the first answer and the highest index from it. From then on StepResponse moves
 * the index, shows that answer and updates the arrows. A sentence without recordings is still
 * shown, but an answer without a picture is left out while loading.
 */
using System.Collections;
using System.Globalization;
using System.Linq;
using Client.Activities.Activities2D;
using Client.Entities.ActivityLauncher;
using Client.Layouts.Activities.LanguageRevision.LanguageRevisionScene;
using GameEngine;
using GameWorld.Learning.Core;
using Tech.Engine;
using Tech.General;
using Tech.Localisation;
using Velmont.Curriculum.Data.Objects;

namespace Client.Activities.DigitalActivities.LanguageRevision;

/// <summary>Shows a question, and its answers one at a time with their pictures. A tap on a speech bubble reads it aloud.</summary>
/// <remarks>The activity lasts until the teacher goes on.</remarks>
public sealed partial class LanguageRevisionActivity(
    LanguageRevisionActivityData activityData, ActivitySequence activity, ILearningElementTracker? learningElementTracker)
    : ActivityMainLoop2D<LanguageRevisionScene, LanguageRevisionAssetLoader, LanguageRevisionActivityData>(activityData, activity, learningElementTracker)
{
    private const string LogPrefix = "#LanguageRevision#[LanguageRevision]";

    private readonly SentencePair _sentencePair = new();
    private int _currentResponseIndex;
    /// <summary>
    /// The index of the last answer, or -1 if there are none, which leaves both arrows hidden.
    /// </summary>
    private int _maxResponseIndex;

    private LanguageRevisionSceneLayout Layout => ActivityScene.SceneLayout;

    /// <summary>
    /// StepResponse does not check the range. It relies on UpdateArrowButtonStates hiding this
    /// arrow at the first answer and the right one at the last; an index outside the list throws.
    /// </summary>
    public void LeftArrowPress() => StepResponse(-1);

    public void RightArrowPress() => StepResponse(1);

    protected override IEnumerator LoadAllContent()
    {
        yield return base.LoadAllContent();
        var input = ActivityData.LanguageRevisionData;
        if (input.Question is { } question)
            yield return LoadQuestion(question);
        foreach (var response in input.Responses)
        {
            // One response can give several answers, one for each word that fits its sentence.
            // Inputs that are not words are skipped.
            foreach (var word in response.InputResponses.OfType<CurriculumWord>())
                yield return LoadResponse(response, word);
        }

        // Only logged: the activity still runs, with the question alone and no answer bubble,
        // picture or arrows.
        if (_sentencePair.Responses.Count == 0)
            Log.Error($"{LogPrefix} No responses for language revision input");
    }

    protected override IEnumerator RunActivityInternal()
    {
        yield return base.RunActivityInternal();
        SetQuestionObjects(_sentencePair.Question);
        SetResponseObjects(_sentencePair.Responses.Count > 0 ? _sentencePair.Responses[0] : null);
        // Both numbers must be set before the arrows are updated, as their visibility depends on
        // them.
        _currentResponseIndex = 0;
        _maxResponseIndex = _sentencePair.Responses.Count - 1;
        UpdateArrowButtonStates();
        Layout.LeftArrowButton.Clicked += LeftArrowPress;
        Layout.RightArrowButton.Clicked += RightArrowPress;
        // No reference to this transient is kept, so nothing in this class ends it and the routine
        // goes on waiting here.
        yield return NewTransient();
    }

    private static void PlayOnClick(UiButton button, SentenceData sentence)
    {
        // The answer's buttons are reused for each answer. Without clearing them, a tap would also
        // play the answers shown earlier.
        button.ClearClicked();
        button.Clicked += () => sentence.Play();
    }

    private IEnumerator LoadQuestion(SentenceInputData question)
    {
        // Stored before the search for a recording, so the question is shown even if none is
        // found.
        var sentence = _sentencePair.Question = new SentenceData(this, $"{question}");
        // The recording is looked up by the British English text, whereas the bubble shows the
        // question's own string form.
        if (GetAudioClip(GetSpeakerType(question.Speaker), question.Text[TeachingCulture.EnglishUk] ?? "") is not { } key)
        {
            Log.Error($"{LogPrefix} No asset for sentence: {sentence.Text}");
            yield break;
        }

        var clip = Asset.LoadAsync<AudioClip>(key, this);
        yield return clip;
        sentence.AudioClips.Add(clip.Value);
    }

    /// <summary>Adds an answer with this word, unless the word has no picture.</summary>
    private IEnumerator LoadResponse(SentenceInputData response, CurriculumWord word)
    {
        if (GetPictureAssetKey(word.Text!) is not { } pictureKey)
            yield break;
        var format = $"{response}";
        var sentence = new SentenceData(this, format.Length > 0 ? string.Format(CultureInfo.CurrentCulture, format, word.Text) : word.Text!);
        // Gives one key for a recording of the whole sentence, or else keys for its pieces in
        // order. Each clip is awaited before the next, so they are played in that order. No keys
        // means a silent answer.
        foreach (var key in GetSentenceParts([sentence.Text], GetSpeakerType(response.Speaker)))
        {
            var clip = Asset.LoadAsync<AudioClip>(key, this);
            yield return clip;
            sentence.AudioClips.Add(clip.Value);
        }

        var picture = Asset.LoadAsync<Texture>(pictureKey, this);
        yield return picture;
        sentence.Image = picture.Value;
        // Added only once its sounds and picture are loaded, so the answers keep the order of the
        // input.
        _sentencePair.Responses.Add(sentence);
    }

    private void SetQuestionObjects(SentenceData? question)
    {
        Layout.QuestionSceneObject.Active = question != null;
        if (question == null)
            return;
        Layout.QuestionText.Text = question.Text;
        PlayOnClick(Layout.QuestionButton, question);
    }

    private void SetResponseObjects(SentenceData? response)
    {
        // Set before the early return, so that a null response hides the picture as well as the
        // bubble.
        Layout.ResponseImage.SceneObject.Active = response?.Image != null;
        Layout.ResponseSceneObject.Active = response != null;
        if (response == null)
            return;
        Layout.ResponseText.Text = response.Text;
        PlayOnClick(Layout.ResponseButton, response);
        if (response.Image == null)
            return;
        Layout.ResponseImage.Texture = response.Image;
        // The picture reads out the same answer as the bubble.
        PlayOnClick(Layout.ResponseImage.Get<UiButton>()!, response);
        Flourish.Arrive(Layout.ResponseImage.SceneObject);
    }

    private void StepResponse(int step)
    {
        _currentResponseIndex += step;
        SetResponseObjects(_sentencePair.Responses[_currentResponseIndex]);
        UpdateArrowButtonStates();
    }

    private void UpdateArrowButtonStates()
    {
        // With three answers, the first shows only the right arrow, the second both, and the third
        // only the left. A single answer shows neither.
        Layout.RightArrowButton.SceneObject.Active = _currentResponseIndex < _maxResponseIndex;
        Layout.LeftArrowButton.SceneObject.Active = _currentResponseIndex > 0;
    }
}
