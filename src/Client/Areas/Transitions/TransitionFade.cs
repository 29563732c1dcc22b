/*
 * Lays a full-size coloured image over the frontmost canvas and animates its alpha. Enter creates
 * the image and fades it in; Exit fades the same image out and then destroys it, so Enter must
 * come first.
 */
using System.Collections;
using GameEngine;
using Tech.Engine;
using Tech.Flow;

namespace Client.Areas.Transitions;

/// <summary>Fades the screen to a colour and back.</summary>
/// <param name="scope">The owner of the fade's routines.</param>
/// <param name="fadeColor">The colour that covers the screen; null for black.</param>
/// <param name="duration">The length of both halves together, in seconds.</param>
public sealed class TransitionFade(Scope scope, Color? fadeColor = null, float duration = 1) : Transition(scope)
{
    /// <summary>
    /// Each direction takes half: the default duration of 1 gives 0.5 seconds in and 0.5 out.
    /// </summary>
    private readonly float _halfDuration = duration / 2;
    private readonly Color _fadeColor = fadeColor ?? Color.Black;
    private UiImage? _fade;

    public override void Skip()
    {
        base.Skip();
        RemoveFader();
    }

    protected override Transient Enter()
    {
        _fade = MakeFader();
        // The image hangs on the canvas, so without this it would still cover the screen if the
        // scope ended before Exit.
        Scope.Deleted += RemoveFader;
        return Scope.NewCoroutine(() => FadeTo(1));
    }

    protected override Transient Exit()
    {
        var opening = Scope.NewCoroutine(() => FadeTo(0));
        opening.Deleted += RemoveFader;
        return opening;
    }

    private UiImage MakeFader()
    {
        var canvas = TransitionHelper.GetTargetCanvas();
        var fader = new SceneObject("Fader") { Layer = canvas.SceneObject.Layer };
        var rect = fader.Add<UiRect>();
        fader.Transform.SetParent(canvas.Transform, keepWorld: false);
        rect.FillToParent();
        var image = fader.Add<UiImage>();
        image.Color = _fadeColor;
        // Starts transparent at once; otherwise the full colour would show before the fade-in.
        image.FadeAlpha(0, 0);
        return image;
    }

    private IEnumerator FadeTo(float alpha)
    {
        // The image may be gone already, after Skip for example; the routine then ends without
        // waiting.
        if (!_fade.Exists())
            yield break;
        _fade.FadeAlpha(alpha, _halfDuration);
        yield return _halfDuration;
    }

    private void RemoveFader(Transient? ended = null)
    {
        Scope.Deleted -= RemoveFader;
        _fade?.SceneObject.Destroy();
    }
}
