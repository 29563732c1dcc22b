using System.Collections;
using System.Collections.Generic;
using System.Numerics;
using Client.Assets.Activities.Common.Content;
using Client.Dialogue;
using Client.Layouts.World.UI.ResponseButton;
using GameEngine;
using Tech.Engine;
using Tech.Flow;

namespace Client.UIs;

// The buttons with which the player answers.
public sealed partial class DialogueHud
{
    private const float ResponsePopSeconds = 0.35f;

    /// <summary>The gap between two responses, in units of the interface. It is wide so that a near miss does not choose the wrong one.</summary>
    private const float ResponseGap = 90;

    /// <summary>The gap when all buttons are in use. With a wide one, the first response would cover the speaker's portrait.</summary>
    private const float NarrowResponseGap = 16;

    private List<SceneObject> _activeResponseButtonGOs = null!;

    public void ClearResponseButtons()
    {
        foreach (var button in Layout.ResponseButtons)
        {
            button.SceneObject.Active = false;
            button.ClearClicked();
        }

        _activeResponseButtonGOs.Clear();
    }

    public void SetResponseButtonsActive(bool active)
    {
        foreach (var button in _activeResponseButtonGOs)
        {
            if (active)
                NewCoroutine(() => SetButtonActiveWhenPossible(button));
            else
                button.Active = false;
        }
    }

    /// <summary>Shows a response button once the dialogue box has arrived.</summary>
    public IEnumerator SetButtonActiveWhenPossible(SceneObject button)
    {
        while (!_canDisplayText)
            yield return null;
        if (button.Active || !_activeResponseButtonGOs.Contains(button))
            yield break;
        button.Active = true;
        button.Transform.LocalScale = Vector3.Zero;
        SetDependant(Glidex.ScaleTo(button, Vector3.One, ResponsePopSeconds, Glidex.EaseType.easeOutBack));
    }

    /// <summary>Loads the icon of a response. The pictures of words are textures, all other icons are sprites.</summary>
    internal static Transient LoadIcon(object key, Scope scope) =>
        key is Pictures ? Asset.LoadAsync<Texture>(key, scope) : Asset.LoadAsync<Sprite>(key, scope);

    private void SetUpResponses()
    {
        _activeResponseButtonGOs = [];
        ClearResponseButtons();
        _replayVoiceButton.OnStartSpeaking += () => SetResponseButtonsActive(false);
        _replayVoiceButton.OnEndSpeaking += () => SetResponseButtonsActive(true);
    }

    private void ShowResponses(List<DialogueResponse> responses, Future<DialogueResponse> result)
    {
        ClearResponseButtons();
        DisableSkipAndEnableAfterDelay(SkipProtectionDuration);
        Layout.ResponseRow.Spacing = responses.Count == Layout.ResponseButtons.Count ? NarrowResponseGap : ResponseGap;
        for (var i = 0; i < responses.Count; i++)
        {
            var response = responses[i];
            var button = Layout.ResponseButtons[i];
            ShowResponse(button.SceneObject, response);
            button.Clicked += () =>
            {
                if (!result.Available)
                    result.Value = response;
            };
            _activeResponseButtonGOs.Add(button.SceneObject);
        }

        SetResponseButtonsActive(true);
    }

    private void ShowResponse(SceneObject button, DialogueResponse response)
    {
        var icon = button.Require("Icon").Get<UiImage>()!;
        var asset = response.IconResponse == null ? null : Scope[response.IconResponse];
        icon.OverrideSprite = asset is Texture texture ? new Sprite(texture) { Name = "DialogueHud-ButtonImage" } : asset as Sprite;
        icon.Enabled = icon.OverrideSprite != null;
        new ResponseButtonLayout(button).Text.Text = response.IconResponse == null ? response.GlyFormattedText : "";
    }
}
