using System;
using System.Numerics;
using Client.Layouts.Screens.Common.NPCPrompt;
using Client.Physicals;
using GameEngine;
using Tech.Engine;
using Tech.Flow;
using Tech.General;

namespace Client.Screens.Common;

/// <summary>A yes/no question with a tick and a cross. Only one prompt is open at a time: a new one deletes the previous one.</summary>
public sealed partial class YesNoPrompt : Physical
{
    private const float AppearSeconds = 0.35f;

    /// <summary>The initial scale of the buttons. Buttons that grow from nothing would ignore the first tap on a slow computer.</summary>
    private const float InitialScale = 0.6f;

    private const int TopicPixels = 512;

    private static YesNoPrompt? _master;

    private YesNoPrompt(Scope scope) : base(scope)
    {
    }

    public event Action? Cancelled;

    public event Action? Confirmed;

    public static YesNoPrompt? Current { get; private set; }

    public override object PrefabKey => Assets.Screens.Common.NPCPrompt;

    public override bool CanvasObject => true;

    internal NPCPromptLayout Layout { get; private set; } = null!;

    /// <summary>Creates the master from which all prompts are cloned.</summary>
    public static void Initialize(Scope scope) => _master = new YesNoPrompt(scope);

    /// <summary>Opens a prompt.</summary>
    /// <param name="position">The position of the buttons relative to the middle of the lower edge, or null for the centre of the screen.</param>
    /// <param name="deleteAfterChosen">Whether an answer closes the prompt.</param>
    public static YesNoPrompt Create(Vector2? position = null, bool deleteAfterChosen = true)
    {
        var prompt = Open();
        if (position is { } place)
            prompt.SetButtonGroupPosition(place);
        Offer(prompt.Layout.CrossButton, () => prompt.Answer(prompt.Cancelled, deleteAfterChosen));
        Offer(prompt.Layout.TickButton, () => prompt.Answer(prompt.Confirmed, deleteAfterChosen));
        prompt.Appear();
        return prompt;
    }

    /// <summary>Opens a prompt, and returns it with its first answer. A prompt that is deleted without an answer counts as a no.</summary>
    public static Pair<YesNoPrompt, Future<bool>> CreateFuture(Scope scope, Vector2? position = null, bool deleteAfterChosen = true)
    {
        var answer = scope.NewFuture<bool>();
        var prompt = Create(position, deleteAfterChosen);
        prompt.Cancelled += () => SetAnswer(false);
        prompt.Confirmed += () => SetAnswer(true);
        prompt.Deleted += _ => SetAnswer(false);
        return new(prompt, answer);

        void SetAnswer(bool yes)
        {
            if (!answer.IsDeleted)
                answer.Value = yes;
        }
    }

    public void SetButtonGroupPosition(Vector2 pos) => Layout.ButtonLayoutRectTransform.AnchoredPosition = pos;

    public void SnapButtonGroupToTheBottom() => SetButtonGroupPosition(new Vector2(0, Layout.ButtonLayoutRectTransform.Rect.Height / 2));

    /// <summary>Shows a picture of the object that the question is about.</summary>
    public void ShowTopic(SceneObject topic)
    {
        var picture = SetDependant(new ManagedRenderTexture(null, TopicPixels, TopicPixels, depth: 24)).RenderTexture!;
        Layout.TopicPicture.TextureRect = ObjectPicture.Render(topic, picture);
        Layout.TopicPicture.Texture = picture;
        Layout.Topic.Active = true;
    }

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        Layout = new NPCPromptLayout(SceneObject);
        Layout.ButtonLayout.Transform.LocalScale = Vector3.Zero;
        SetButtonGroupPosition(new Vector2(0, GameCanvas.ReferenceResolution.Y / 2));
        Layout.CrossButton.SceneObject.Active = false;
        Layout.TickButton.SceneObject.Active = false;
    }

    private static YesNoPrompt Open()
    {
        Current?.Delete();
        var prompt = _master!.Clone();
        Current = prompt;
        prompt.Deleted += static ended =>
        {
            if (Current == ended)
                Current = null;
        };
        return prompt;
    }

    private static void Offer(UiButton button, Action chosen)
    {
        button.SceneObject.Active = true;
        button.Clicked += chosen;
    }

    private void Appear() =>
        AnimateFor(AppearSeconds, progress => Layout.ButtonLayout.Transform.LocalScale = new Vector3(Glidex.easeOutBack(InitialScale, 1, progress)));

    private void Answer(Action? listeners, bool thenDelete)
    {
        listeners?.Invoke();
        if (thenDelete)
            Delete();
    }
}
