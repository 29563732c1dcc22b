using System;
using GameEngine;

/// <summary>A camera component that captures a region of the next frame on request. Not used at present.</summary>
public sealed class CameraCapturer : ScriptComponent
{
    private bool _capture;
    private Rect _captureRect = new(0, 0, Window.Width, Window.Height);

    /// <summary>Raised with the captured texture, which the handler must destroy.</summary>
    public event Action<Texture>? OnCaptured;

    public void Capture() => _capture = true;

    /// <param name="rect">In pixels from the upper left corner of the camera's target, with y pointing down.</param>
    public void SetCaptureRect(Rect rect) => _captureRect = rect;

    protected override void CameraDone()
    {
        if (!_capture)
            return;
        _capture = false;
        var copy = new Texture((int)_captureRect.Width, (int)_captureRect.Height, "Capture");
        Gpu.ReadPixels(copy, _captureRect);
        copy.Apply();
        OnCaptured?.Invoke(copy);
    }
}
