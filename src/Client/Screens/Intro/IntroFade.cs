using System;
using System.Collections;
using System.Numerics;
using Client.Assets;
using GameEngine;
using Tech.Engine;
using Tech.Flow;

namespace Client.Screens.Intro;

/// <summary>The fade through white that covers the intro's change from the school to the bedroom.</summary>
internal sealed class IntroFade
{
    /// <summary>The shader's value for a completely white view.</summary>
    private const float FullWhiteValue = 10;

    private const float FadeToWhiteSeconds = 0.33f;
    private const float FadeFromWhiteSeconds = 0.5f;

    private readonly Material _fadeToWhiteMaterial = new(ShaderManager.Get(Shaders.FadeToWhite));
    private readonly Material _blackBordersMaterial = new(ShaderManager.Get(Shaders.BlackBorderDrawer));
    private bool _isActive;

    public IntroFade(Transient owner) => owner.Deleted += _ => Deactivate();

    public IEnumerator FadeWhiteOn()
    {
        GameCanvas.SetCustomRenderMaterial(_fadeToWhiteMaterial);
        _isActive = true;
        yield return Fade(0, 1, FadeToWhiteSeconds);
    }

    public IEnumerator FadeWhiteOff()
    {
        yield return Fade(1, 0, FadeFromWhiteSeconds);
        Deactivate();
    }

    /// <summary>Keeps the borders around the view black until a transient ends, because the fade also covers them. Does nothing in full-screen mode.</summary>
    public void KeepBordersBlack(Transient until)
    {
        var camera = FinalCamera.Instance!;
        camera.PostRender += RenderBlackBorders;
        until.Deleted += _ => camera.PostRender -= RenderBlackBorders;
    }

    private IEnumerator Fade(float from, float to, float seconds)
    {
        var progress = 0f;
        while (progress < 1)
        {
            progress = Math.Min(1, progress + Transient.DeltaTimeSeconds / seconds);
            _fadeToWhiteMaterial.SetFloat("_WhiteValue", float.Lerp(from, to, progress) * FullWhiteValue);
            yield return null;
        }
    }

    private void Deactivate()
    {
        if (_isActive)
            GameCanvas.SetCustomRenderMaterial(null);
        _isActive = false;
    }

    private void RenderBlackBorders()
    {
        if (GameCanvas.IsFullScreen)
            return;
        var view = GameCanvas.FullViewPort;
        _blackBordersMaterial.SetVector("_BoxingCoords", new Vector4(view.X, view.Right, view.Y, view.Top));
        Gpu.Copy(GameCanvas.OverlayRenderTexture, GameCanvas.RenderTexture, _blackBordersMaterial);
    }
}
