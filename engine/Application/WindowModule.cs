using System;
using System.Globalization;
using System.IO;
using SDL;
using static SDL.SDL3;

namespace GameEngine;

/// <summary>Manages the window and its OpenGL context, and forwards the window's events.</summary>
internal sealed unsafe class WindowModule : FrameModule
{
    /// <summary>The number of processors from which a software renderer leaves one to the main thread. With fewer, it needs all of them.</summary>
    private const int MinProcessorsToSpareOne = 8;

    /// <summary>The pause between the frames of a minimised window, which has no vertical sync to wait for.</summary>
    private const uint MinimisedFrameMilliseconds = 16;

    /// <summary>
    /// The lowest refresh rate to which frames are paced, in hertz. On a slower screen, <see cref="AdaptiveResolution"/> would take the longer
    /// frames for those of a slow machine.
    /// </summary>
    private const float MinFrameRate = 60;

    private EngineHost _host = null!;
    private SDL_Window* _window;
    private SDL_GLContextState* _context;
    private (int Width, int Height)? _requestedSize;
    private string? _screenshotFile;
    private bool _hasUnpresentedFrame;
    private double _nextRefresh;
    private bool _isFullScreen;
    private (Rect? Area, UiContentKind Kind) _textInput;

    /// <summary>Raised for every window event, before the input of the frame is evaluated.</summary>
    public event Action<SDL_Event>? EventReceived;

    public static WindowModule Current { get; private set; } = null!;

    /// <summary>Whether the window is minimised, so that nothing needs to be drawn.</summary>
    public bool IsMinimised { get; private set; }

    /// <summary>Whether the window covers the whole screen. The user may change that outside the program, too.</summary>
    public bool FullScreen
    {
        get => _isFullScreen;
        set
        {
            _isFullScreen = value;
            if (_window != null)
                SDL_SetWindowFullscreen(_window, value);
        }
    }

    public override void Start(EngineHost host)
    {
        Current = this;
        _host = host;
        Window.Width = host.Options.Width;
        Window.Height = host.Options.Height;
        if (host.Options.HasWindow)
            Open(host.Options);
    }

    public override void ReadInput()
    {
        if (_requestedSize is var (width, height))
        {
            _requestedSize = null;
            Window.Width = width;
            Window.Height = height;
            if (_window != null)
                SetSizeInPixels(width, height);
        }

        if (_window == null)
            return;
        SDL_Event received;
        while (SDL_PollEvent(&received))
        {
            Handle(received.Type);
            EventReceived?.Invoke(received);
        }
    }

    public override void Present()
    {
        if (_window == null)
            return;
        // Even a frame that is not presented may have drawn into render textures.
        var isFilledInBackground = DrawingModule.Current.Device.FillInBackground();
        if (_host.SkipsRendering || IsMinimised)
        {
            PresentFrame();
            if (!_host.SkipsRendering)
                SDL_Delay(MinimisedFrameMilliseconds);
            return;
        }

        var screenshotFile = _screenshotFile;
        _screenshotFile = null;
        if (screenshotFile != null)
            WriteScreenshot(screenshotFile);
        using var timer = new DeviceTimer();
        _hasUnpresentedFrame = true;
        // The next frame of a loading screen may take a while, so this one must not wait for it.
        if (!isFilledInBackground || _host.IsLoading)
            PresentFrame();
    }

    public override void Stop()
    {
        if (_window == null)
            return;
        SDL_GL_DestroyContext(_context);
        SDL_DestroyWindow(_window);
        _window = null;
        SDL_Quit();
    }

    /// <summary>Sets the size in pixels, from the next frame on.</summary>
    public void Resize(int width, int height) => _requestedSize = (width, height);

    public void Minimise()
    {
        if (_window != null)
            SDL_MinimizeWindow(_window);
    }

    /// <summary>Presents the last frame if that has been postponed. This must happen before the next one is drawn.</summary>
    public void PresentFrame()
    {
        if (!_hasUnpresentedFrame)
            return;
        _hasUnpresentedFrame = false;
        SDL_GL_SwapWindow(_window);
    }

    /// <summary>
    /// Waits until the screen can show another frame. Graphics cards do that when a frame is presented, but a software renderer would draw frames
    /// that nobody sees, and keep all processors busy.
    /// </summary>
    public void WaitForRefresh()
    {
        // Graphics cards have already presented the frame, and loading screens must not wait.
        if (!_hasUnpresentedFrame)
            return;
        // At the reduced resolution, only the time that frames really take shows whether the full one can return.
        if (DrawingModule.Current.Resolution.IsReduced)
            return;
        var now = TimeSource.Machine.Seconds;
        var start = Math.Max(now, _nextRefresh);
        SDL_DelayPrecise((ulong)((start - now) * SDL_NS_PER_SECOND));
        _nextRefresh = start + 1 / MathF.Max(MinFrameRate, RefreshRate());
    }

    /// <summary>Saves the next presented frame to a PNG file.</summary>
    public void SaveScreenshot(string file)
    {
        if (_window == null)
            throw new InvalidOperationException("A headless host can't save screenshots.");
        _screenshotFile = file;
    }

    /// <summary>Enables system text input, including input methods and on-screen keyboards, while a field needs it.</summary>
    /// <param name="area">The text's area in pixels from the lower left; null if no field has the focus.</param>
    /// <param name="kind">The kind of text that the field accepts.</param>
    public void SetTextInput(Rect? area, UiContentKind kind)
    {
        if (_window == null || (area, kind) == _textInput)
            return;
        if (area is { } newArea)
            SetTextInputArea(newArea);
        var wasActive = _textInput.Area != null;
        var isActive = area != null;
        var hasOnlyMoved = wasActive == isActive && kind == _textInput.Kind;
        _textInput = (area, kind);
        if (hasOnlyMoved)
            return;
        if (wasActive)
            SDL_StopTextInput(_window);
        if (isActive)
            StartTextInput(kind);
    }

    /// <summary>Shows a message box and waits until it is dismissed.</summary>
    public void ShowError(string text)
    {
        // Screenshot runs are unattended.
        if (_window != null && !_host.Options.IsForScreenshots)
            SDL_ShowSimpleMessageBox(SDL_MessageBoxFlags.SDL_MESSAGEBOX_ERROR, _host.Options.Title, text, _window);
    }

    private void Handle(SDL_EventType received)
    {
        switch (received)
        {
            case SDL_EventType.SDL_EVENT_QUIT or SDL_EventType.SDL_EVENT_WINDOW_CLOSE_REQUESTED:
                _host.Quit();
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_PIXEL_SIZE_CHANGED:
                ReadSize();
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_MINIMIZED or SDL_EventType.SDL_EVENT_WINDOW_RESTORED:
                IsMinimised = received == SDL_EventType.SDL_EVENT_WINDOW_MINIMIZED;
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_ENTER_FULLSCREEN or SDL_EventType.SDL_EVENT_WINDOW_LEAVE_FULLSCREEN:
                _isFullScreen = received == SDL_EventType.SDL_EVENT_WINDOW_ENTER_FULLSCREEN;
                break;
        }
    }

    private void SetSizeInPixels(int width, int height)
    {
        var density = SDL_GetWindowPixelDensity(_window);
        SDL_SetWindowSize(_window, (int)MathF.Round(width / density), (int)MathF.Round(height / density));
    }

    private void SetTextInputArea(Rect area)
    {
        var density = SDL_GetWindowPixelDensity(_window);
        var bounds = new SDL_Rect
        {
            x = (int)(area.X / density),
            y = (int)((Window.Height - area.Top) / density),
            w = (int)(area.Width / density),
            h = (int)(area.Height / density),
        };
        SDL_SetTextInputArea(_window, &bounds, 0);
    }

    private void StartTextInput(UiContentKind kind)
    {
        var type = kind switch
        {
            UiContentKind.Digits => SDL_TextInputType.SDL_TEXTINPUT_TYPE_NUMBER,
            UiContentKind.Email => SDL_TextInputType.SDL_TEXTINPUT_TYPE_TEXT_EMAIL,
            UiContentKind.Password => SDL_TextInputType.SDL_TEXTINPUT_TYPE_TEXT_PASSWORD_HIDDEN,
            _ => SDL_TextInputType.SDL_TEXTINPUT_TYPE_TEXT,
        };
        var properties = SDL_CreateProperties();
        SDL_SetNumberProperty(properties, SDL_PROP_TEXTINPUT_TYPE_NUMBER, (long)type);
        SDL_SetBooleanProperty(properties, SDL_PROP_TEXTINPUT_MULTILINE_BOOLEAN, false);
        SDL_StartTextInputWithProperties(_window, properties);
        SDL_DestroyProperties(properties);
    }

    private static void WriteScreenshot(string file)
    {
        var screenshot = new Texture(Window.Width, Window.Height);
        Gpu.Target = null;
        Gpu.ReadPixels(screenshot, new Rect(0, 0, screenshot.Width, screenshot.Height));
        SafeFile.Write(Path.GetFullPath(file), screenshot.EncodePng());
    }

    private void Open(EngineOptions options)
    {
        if (!SDL_Init(SDL_InitFlags.SDL_INIT_VIDEO))
            throw new UserException($"No window can be opened: {SDL_GetError()}");

        // The click that brings the window to the front also counts as a click.
        SDL_SetHint(SDL_HINT_MOUSE_FOCUS_CLICKTHROUGH, "1");
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_MAJOR_VERSION, 3);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_MINOR_VERSION, 3);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_PROFILE_MASK, (int)SDL_GLProfile.SDL_GL_CONTEXT_PROFILE_CORE);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_DEPTH_SIZE, 24);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_STENCIL_SIZE, 8);
        // Screenshots have exactly the size in pixels that is asked for, whatever the screen's size and scale are.
        var (width, height) = options.IsForScreenshots ? (options.Width, options.Height) : FitToScreen(options.Width, options.Height);
        var flags = SDL_WindowFlags.SDL_WINDOW_OPENGL | SDL_WindowFlags.SDL_WINDOW_RESIZABLE | SDL_WindowFlags.SDL_WINDOW_HIGH_PIXEL_DENSITY;
        if (options.IsForScreenshots)
            flags &= ~SDL_WindowFlags.SDL_WINDOW_HIGH_PIXEL_DENSITY;

        // The renderer reads the number of its threads when the window is created.
        LeaveProcessorToMainThread();
        _window = SDL_CreateWindow(options.Title, width, height, flags);
        _context = _window == null ? null : SDL_GL_CreateContext(_window);
        if (_context == null)
            ThrowWithoutOpenGl(options, SDL_GetError() ?? "");
        SDL_GL_SetSwapInterval(options.UsesVerticalSync ? 1 : 0);
        ReadSize();
    }

    /// <summary>
    /// Makes Mesa's software renderer use one thread fewer than there are processors. Otherwise one of its threads shares a processor with the
    /// main thread, and all its other threads wait for that one at the end of a frame.
    /// </summary>
    private static void LeaveProcessorToMainThread()
    {
        if (Environment.ProcessorCount >= MinProcessorsToSpareOne)
            SDL_setenv_unsafe("LP_NUM_THREADS", (Environment.ProcessorCount - 1).ToString(CultureInfo.InvariantCulture), 0);
    }

    /// <summary>Reduces a window size, keeping its proportions, so that it fits into the usable area of the screen.</summary>
    private static (int Width, int Height) FitToScreen(int width, int height)
    {
        SDL_Rect free;
        if (!SDL_GetDisplayUsableBounds(SDL_GetPrimaryDisplay(), &free))
            return (width, height);

        var scale = Math.Min(1, Math.Min(free.w / (float)width, free.h / (float)height));
        return ((int)(width * scale), (int)(height * scale));
    }

    /// <summary>Shows a message box that says that OpenGL 3.3 is missing, and throws.</summary>
    private static void ThrowWithoutOpenGl(EngineOptions options, string reason)
    {
        const string Advice = "This computer can't draw the program's pictures: it needs OpenGL 3.3.\n\n"
            + "A newer driver for the graphics card may help.";
        // Screenshot runs are unattended.
        if (!options.IsForScreenshots)
            SDL_ShowSimpleMessageBox(SDL_MessageBoxFlags.SDL_MESSAGEBOX_ERROR, options.Title, Advice, null);
        throw new UserException($"No window with OpenGL 3.3 can be opened: {reason}");
    }

    /// <summary>The refresh rate of the window's screen in hertz; 0 if it is unknown.</summary>
    private float RefreshRate()
    {
        var mode = SDL_GetCurrentDisplayMode(SDL_GetDisplayForWindow(_window));
        return mode == null ? 0 : mode->refresh_rate;
    }

    private void ReadSize()
    {
        int width, height;
        SDL_GetWindowSizeInPixels(_window, &width, &height);
        if (width <= 0 || height <= 0)
            return;
        Window.Width = width;
        Window.Height = height;
    }
}
