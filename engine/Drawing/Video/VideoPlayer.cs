using System;
using System.Collections;
using System.IO;
using System.Runtime.InteropServices;

namespace GameEngine;

/// <summary>Plays a video with its sound from a URL or a local file, and shows it in a texture.</summary>
/// <remarks>It plays MP4 and Matroska files, and needs ffmpeg.</remarks>
public sealed class VideoPlayer : ScriptComponent
{
    /// <summary>The greatest time between the pictures and the sound. It is longer than the blocks in which the mixer advances.</summary>
    private const double ToleranceSeconds = 0.03;

    private VideoDecoder? _decoder;
    private Routine? _run;
    private double _time;

    /// <summary>Raised when the first picture is ready.</summary>
    public event Action? Prepared;

    /// <summary>Raised when the whole video has been played.</summary>
    public event Action? EndReached;

    /// <summary>Raised instead of <see cref="EndReached"/> when the video can't be played to its end. The reason is logged.</summary>
    public event Action? Failed;

    /// <summary>The URL or the local path of the video.</summary>
    public string Address { get; set; } = "";

    /// <summary>The material that shows the video, or null.</summary>
    public Material? Material { get; set; }

    /// <summary>The texture property of <see cref="Material"/> that receives the pictures.</summary>
    public string Property { get; set; } = "_MainTex";

    /// <summary>The texture with the current picture; null until the video is prepared.</summary>
    public Texture? Texture { get; private set; }

    public bool IsPlaying { get; private set; }

    /// <summary>Opens the video from its beginning. Either <see cref="Prepared"/> or <see cref="Failed"/> follows.</summary>
    public void Prepare()
    {
        Reset();
        _run = StartRoutine(Run());
    }

    /// <summary>Plays or resumes the video as soon as it is prepared.</summary>
    public void Play() => SetPlaying(true);

    public void Pause() => SetPlaying(false);

    internal override void OnDestroyed()
    {
        base.OnDestroyed();
        Reset();
    }

    private void SetPlaying(bool isPlaying)
    {
        IsPlaying = isPlaying;
        _decoder?.Sound.IsPaused = !isPlaying || Texture == null;
    }

    private IEnumerator Run()
    {
        // The events must not be raised within Prepare.
        yield return null;
        if (!Open())
            yield break;
        while (_decoder!.IsOpening)
            yield return null;
        if (!_decoder.HasPictures)
        {
            Fail(_decoder.Fault);
            yield break;
        }

        Texture = new Texture(_decoder.Width, _decoder.Height, "Video");
        Material?.SetTexture(Property, Texture);
        ShowPicture();
        SetPlaying(IsPlaying);
        SafeEvents.Raise(Prepared, this);
        do
        {
            // A listener may have opened another video, which stops this routine here.
            yield return null;
            Advance();
        }
        while (!IsOver());

        Finish();
    }

    private bool Open()
    {
        try
        {
            _decoder = VideoDecoder.Start(Address);
        }
        catch (IOException exception)
        {
            Fail(exception.Message);
            return false;
        }

        EngineHost.Current.OpeningVideo = _decoder;
        // The first use of the driver opens the audio device.
        _ = SoundModule.Driver;
        SoundModule.Core.Voices.Add(_decoder.Sound);
        return true;
    }

    private void Advance()
    {
        if (!IsPlaying)
            return;
        if (Clock.IsStepped)
            _decoder!.WaitForFullQueue();
        _decoder!.Sound.ContinuesThroughGaps = _decoder.IsAheadOfSound;
        // The pictures follow the sound. Between its blocks they follow the clock, so that they move smoothly.
        var soundSeconds = (double)_decoder.Sound.Played / BankFile.Frequency;
        _time = Math.Clamp(_time + Clock.Delta, soundSeconds - ToleranceSeconds, soundSeconds + ToleranceSeconds);
        ShowPicture();
    }

    private void ShowPicture()
    {
        if (_decoder!.TakePicture(_time) is not { } picture)
            return;
        MemoryMarshal.Cast<byte, uint>(picture).CopyTo(Texture!.PixelRows);
        _decoder.Return(picture);
        Texture.Apply();
    }

    private bool IsOver() => _decoder!.HasEnded && !_decoder.HasPictures && _time >= _decoder.Seconds;

    private void Finish()
    {
        var fault = _decoder!.Fault;
        Close();
        if (fault != null)
            Fail(fault);
        else
            SafeEvents.Raise(EndReached, this);
    }

    private void Fail(string? reason)
    {
        Close();
        EngineLog.Warning($"The video {VideoDecoder.WithoutSecrets(Address)} can't be played: {VideoDecoder.WithoutSecrets(reason ?? "")}");
        SafeEvents.Raise(Failed, this);
    }

    /// <summary>Ends decoding. The texture keeps the last picture.</summary>
    private void Close()
    {
        IsPlaying = false;
        if (_decoder == null)
            return;
        // Otherwise the host would keep the decoded pictures in memory.
        if (EngineHost.Current.OpeningVideo == _decoder)
            EngineHost.Current.OpeningVideo = null;
        _decoder.Dispose();
        _decoder = null;
    }

    /// <summary>Stops the video, and destroys its texture.</summary>
    private void Reset()
    {
        _run?.Stop();
        Close();
        _time = 0;
        if (Texture.Exists())
            Texture.Destroy();
        Texture = null;
    }
}
