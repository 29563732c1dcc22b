using System;
using System.Collections;
using System.Numerics;
using Client.Assets;
using GameEngine;
using Tech.Engine;
using Tech.Flow;

namespace Client.Screens.Intro;

/// <summary>The white through which the intro goes from the school to the bedroom.</summary>
internal sealed class IntroFade
{
    private const float WhiteValueRange = 10;
    private const float OnSeconds = 0.33f;
    private const float OffSeconds = 0.5f;

    private readonly Material _fadeToWhiteMaterial = new(ShaderManager.Get(Shaders.FadeToWhite));
    private readonly Material _blackBordersMaterial = new(ShaderManager.Get(Shaders.BlackBorderDrawer));
    private bool _isInUse;

    public IntroFade(Transient owner) => owner.Deleted += _ => LetGo();

    public IEnumerator FadeWhiteOn()
    {
        GameCanvas.SetCustomRenderMaterial(_fadeToWhiteMaterial);
        _isInUse = true;
        yield return Fade(0, 1, OnSeconds);
    }

    public IEnumerator FadeWhiteOff()
    {
        yield return Fade(1, 0, OffSeconds);
        LetGo();
    }

    /// <summary>Keeps the white off the bars beside the view, until something ends.</summary>
    public void KeepBordersBlack(Transient until)
    {
        var camera = FinalCamera.Instance!;
        camera.PostRender += RenderBlackBorders;
        until.Deleted += _ => camera.PostRender -= RenderBlackBorders;
    }

    private IEnumerator Fade(float from, float to, float seconds)
    {
        for (var share = 0f; share < 1;)
        {
            share = Math.Min(1, share + Transient.DeltaTimeSeconds / seconds);
            _fadeToWhiteMaterial.SetFloat("_WhiteValue", float.Lerp(from, to, share) * WhiteValueRange);
            yield return null;
        }
    }

    private void LetGo()
    {
        if (_isInUse)
            GameCanvas.SetCustomRenderMaterial(null);
        _isInUse = false;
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
