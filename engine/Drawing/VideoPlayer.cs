using System;
using System.Collections;
using System.IO;
using System.Threading.Tasks;

namespace GameEngine;

/// <summary>Plays a <see cref="Film"/> from a URL or a local file into a texture.</summary>
public sealed class VideoPlayer : ScriptComponent
{
    private WebTransfer? _transfer;
    private Film? _film;

    // Null while no frame is being decoded.
    private Task? _reading;
    private uint[] _pixels = [];
    private Routine? _run;
    private double _time;
    private int _shown;

    /// <summary>Raised when the first frame is ready.</summary>
    public event Action? Prepared;

    /// <summary>Raised when the last frame has ended.</summary>
    public event Action? EndReached;

    public string Address { get; set; } = "";

    /// <summary>Receives the frames in its texture <see cref="Property"/>; may be null.</summary>
    public Material? Material { get; set; }

    public string Property { get; set; } = "_MainTex";

    /// <summary>The current frame; null until the film is prepared.</summary>
    [NotCopied]
    public Texture? Texture { get; private set; }

    public bool IsPlaying { get; private set; }

    /// <summary>Loads the film. If that fails, an error is logged and the film never becomes prepared.</summary>
    public void Prepare()
    {
        Forget();
        _run = StartRoutine(Run());
    }

    /// <summary>Resumes playback, or restarts a film that has ended.</summary>
    public void Play()
    {
        if (_film != null && _time >= _film.Length)
            _time = 0;
        IsPlaying = true;
    }

    public void Pause() => IsPlaying = false;

    internal override void OnDestroyed()
    {
        base.OnDestroyed();
        Forget();
    }

    private IEnumerator Run()
    {
        _transfer = WebTransfer.Get(Address);
        _transfer.Send();
        while (!_transfer.IsDone)
            yield return null;
        if (!Open(_transfer))
            yield break;
        Read(0);
        while (_reading is { IsCompleted: false })
            yield return null;
        Show();
        UiCalls.Raise(Prepared, this);
        while (true)
        {
            yield return null;
            Step();
        }
    }

    private bool Open(WebTransfer transfer)
    {
        try
        {
            if (transfer.Error != "")
                throw new IOException(transfer.Error);
            _film = new Film(transfer.Bytes);
        }
        catch (Exception exception) when (exception is IOException or InvalidDataException)
        {
            EngineLog.Warning($"The film {Address} can't be played: {exception.Message}");
            return false;
        }

        _pixels = new uint[_film.Width * _film.Height];
        Texture = new Texture(_film.Width, _film.Height, "Film");
        Material?.SetTexture(Property, Texture);
        return true;
    }

    private void Step()
    {
        if (_reading is { IsCompleted: true })
            Show();
        if (!IsPlaying)
            return;
        _time += Clock.Delta;
        // A slow machine skips frames.
        if (_reading == null && _film!.PictureAt(_time) is var due && due != _shown)
            Read(due);
        if (_time < _film!.Length)
            return;
        IsPlaying = false;
        UiCalls.Raise(EndReached, this);
    }

    /// <summary>Decodes a frame on a background thread.</summary>
    private void Read(int picture)
    {
        var film = _film!;
        var pixels = _pixels;
        _shown = picture;
        _reading = Task.Run(() => film.Read(picture, pixels));
    }

    private void Show()
    {
        _reading = null;
        _pixels.CopyTo(Texture!.PixelRows);
        Texture.Apply();
    }

    private void Forget()
    {
        _run?.Stop();
        _transfer?.Dispose();
        if (_film is { } film)
            (_reading ?? Task.CompletedTask).ContinueWith(_ => film.Dispose(), TaskScheduler.Default);
        _film = null;
        _reading = null;
        _time = 0;
        _shown = 0;
        IsPlaying = false;
        if (Texture.Exists())
            Texture.Destroy();
        Texture = null;
    }
}
