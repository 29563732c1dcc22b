using System;
using System.Collections.Generic;
using Client.Activities.Common;
using Client.Activities.DigitalActivities.Common.UIs;
using Client.Layouts.Activities.DigitalActivities.LanguageCheck.UIs.FlashCard;
using GameEngine;
using Tech.Engine;
using Tech.Flow;
using Templates = Client.Assets.Activities.DigitalActivities.LanguageCheck.UIs;

namespace Client.Activities.DigitalActivities.LanguageCheck;

/// <summary>A picture card for one sentence, with the sentence's recordings and, if it has one, its own question.</summary>
public sealed class FlashCard(Scope scope) : CanvasPiece(scope, Templates.FlashCard)
{
    private readonly List<AudioClip> _answerClips = [];
    private readonly List<AudioClip> _questionClips = [];
    private FlashCardLayout? _layout;

    public FlashCard(
        Scope scope, Texture? texture, List<AudioClip> answerClips, string answerText, List<AudioClip>? questionClips = null, string? questionText = null)
        : this(scope)
    {
        Texture = texture;
        _answerClips = answerClips;
        AnswerText = answerText;
        _questionClips = questionClips ?? [];
        QuestionText = questionText ?? "";
    }

    /// <summary>Raised when the card is pressed.</summary>
    public event Action<FlashCard>? Clicked;

    /// <summary>The card's own question, or an empty text if the page has one question for all cards or none.</summary>
    public string QuestionText { get; } = "";

    public string AnswerText { get; } = "";

    public Texture? Texture { get; private set; }

    /// <summary>Whether the picture has been replaced since the card was created. Not used at present.</summary>
    public bool IsTextureAltered { get; private set; }

    public bool HasQuestion => QuestionText.Length > 0;

    public IReadOnlyList<AudioClip> QuestionClips => _questionClips;

    /// <summary>Replaces the picture. Not used at present.</summary>
    public void SetTexture(Texture texture)
    {
        Texture = texture;
        IsTextureAltered = true;
        _layout?.ElementRawImage.Texture = texture;
    }

    public Coroutine PlayQuestionAudio() => StoppableSound.Start(this, ClientExtensions.PlayClips(_questionClips, Scope));

    public Coroutine PlayAnswerAudio() => StoppableSound.Start(this, ClientExtensions.PlayClips(_answerClips, Scope));

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        _layout = new FlashCardLayout(SceneObject);
        _layout.ElementRawImage.Texture = Texture;
        _layout.CardButton.OnClick += () => Clicked?.Invoke(this);
        SceneObjectName = "flashcard-" + AnswerText;
    }
}
