/*
 * Plays the events of the sound banks in the pack, with a list of banks, a list of events and a
 * panel for the chosen event. Control runs down a chain: filling the bank list selects a bank,
 * which calls Open; Open fills the event list, which selects an event and calls Play. Play
 * replaces the single instance and builds sliders for its parameters. Update then passes the pad's
 * position to the engine on each frame and shows state, distances and level. Stop must come before
 * a new bank or instance, since it also clears what Update reads.
 */
using System;
using System.Collections.Generic;
using System.Globalization;
using System.Linq;
using System.Numerics;
using GameEngine;
using Tech.General;
using WrenfoldTools.Sound;

namespace Gallery;

/// <summary>A player for all sound events, which sets their parameters and moves them around the listener.</summary>
/// <remarks>"sounds-Fishing" begins with the bank "Fishing".</remarks>
public sealed class Sounds(string firstBank) : GalleryScene
{
    private const string FirstSound = "Fountain";

    /// <summary>
    /// Sliders of the parameters that the engine sets. Entries exist only while _instance is set,
    /// because Update reads their values from it.
    /// </summary>
    private readonly List<(string Name, UiSlider Slider)> _distances = [];
    private SceneObject _sliders = null!;
    private InterfaceStage _stage = null!;
    private SoundEngine _engine = null!;
    private ISoundMixer _mixer = null!;
    private ISoundBank? _bank;
    private ISoundInstance? _instance;
    private SoundList _events = null!;
    private SoundPad _pad = null!;
    private SoundMeter _meter = null!;
    private UiText _title = null!;
    private UiText _state = null!;
    private string _marker = "";

    public Sounds() : this("World")
    {
    }

    public override float ShotAfter => 2;

    public override void Build()
    {
        _stage = new InterfaceStage();
        _engine = new SoundEngine();
        _engine.Initialize(32, SoundSystemFlags.DEFERRED_CALLBACKS);
        _engine.GetMixer(out _mixer);
        _mixer.SetMeteringEnabled(input: false, output: true);
        var banks = new SoundList(_stage, "Banks", -458, 212);
        _events = new SoundList(_stage, "Sounds", -140, 400);
        AddPanel();
        using (var pack = new PackFile(Program.PackFile))
        {
            var names = pack.Entries.Where(static entry => entry.Path.StartsWith(SoundStep.BankFolder, StringComparison.OrdinalIgnoreCase))
                .Select(static entry => entry.Path[SoundStep.BankFolder.Length..]).Order();
            // Fill opens the selected bank at once and through it plays an event, so the event
            // list and the panel must exist by now. The lazy query above also runs here, while the
            // pack is still open.
            banks.Fill(names.Select(bank => (bank, (Action)(() => Open(bank)))), firstBank);
        }

        FrameCall.Add(Update);
    }

    private void AddPanel()
    {
        var plate = _stage.AddImage("Panel", 322, 0, 484, 744, InterfaceStage.Plate("#FFFFFF", 24));
        plate.Kind = UiImageKind.Sliced;
        _title = _stage.AddText("", 0, 335, 460, 40, 26, plate.Transform);
        _state = _stage.AddText("", 0, 300, 460, 30, 18, plate.Transform);
        _pad = new SoundPad(_stage, plate.Transform, 0, 165);
        _sliders = new SceneObject("Sliders");
        _sliders.Add<UiRect>();
        _sliders.Transform.SetParent(plate.Transform, keepWorld: false);
        _meter = new SoundMeter(_stage, plate.Transform, -325);
    }

    private void Open(string bank)
    {
        // The instance comes from the bank that is about to be unloaded, so it is stopped and
        // released first.
        Stop();
        _bank?.Unload();
        _engine.LoadBankMemory(ContentPack.Load<TextAsset>(SoundStep.BankFolder + bank)!.Bytes, out _bank);
        var state = SoundLoadingState.LOADING;
        // Waits in place, as the event list is read right afterwards. The engine is updated here
        // because this loop holds up the frame call.
        while (state == SoundLoadingState.LOADING)
        {
            _engine.Update();
            _bank.GetLoadingState(out state);
        }

        _bank.GetEventList(out var events);
        var rows = events.OrderBy(static sound => sound.Path).Select(sound => (NameOf(sound.Path), (Action)(() => Play(sound))));
        _events.Fill(rows, FirstSound);
    }

    private static string NameOf(string path) => PathHelper.GetFileName(path);

    private void Play(SoundEventInfo sound)
    {
        Stop();
        _engine.GetEventById(sound.Id, out var description);
        description.CreateInstance(out _instance);
        _instance.SetCallback(
            (_, _, data) =>
            {
                _marker = data.Marker;
                return SoundResult.OK;
            },
            SoundCallbackType.TIMELINE_MARKER);
        _title.Text = NameOf(sound.Path);
        description.Is3D(out var isPlaced);
        description.GetMaximumDistance(out var reach);
        // A reach of 0 tells the pad that the sound has no position; IsPlaced is then false and
        // Update sends no 3D attributes.
        _pad.Show(isPlaced ? reach : 0);
        _sliders.DestroyChildren();
        for (var i = 0; i < sound.Parameters.Count; i++)
            AddSlider(sound.Parameters[i], i, _instance);
        // Gives the instance its position and the sliders their distances before it starts.
        Update();
        _instance.Start();
    }

    /// <summary>Adds a slider for a parameter. The engine sets distances itself, so their sliders only show the value.</summary>
    private void AddSlider(SoundParameter parameter, int row, ISoundInstance instance)
    {
        var y = 10 - row * 28;
        var label = _stage.AddText("", -120, y, 220, 26, 16, _sliders.Transform);
        label.Alignment = UiAlignment.MiddleLeft;
        var line = _stage.AddImage("Line", 110, y, 220, 14, InterfaceStage.Plate("#E4ECF4", 7), _sliders.Transform);
        line.Kind = UiImageKind.Sliced;
        var handle = _stage.AddImage("Handle", 0, 0, 24, 24, InterfaceStage.Plate("#5CC8F5", 12), line.Transform);
        var slider = line.SceneObject.Add<UiSlider>();
        slider.Handle = handle.UiRect;
        slider.Min = parameter.Minimum;
        // Keeps the range from being empty: a parameter from 0 to 0 gets a slider from 0 to 0.001.
        slider.Max = Math.Max(parameter.Maximum, parameter.Minimum + 0.001f);
        // Most parameters with a larger range than 0 to 1 select a variant by its number.
        slider.WholeNumbers = parameter is { Type: SoundParameterType.GAME_CONTROLLED, Maximum: > 1 };
        slider.Changed += value =>
        {
            label.Text = string.Create(CultureInfo.InvariantCulture, $"{parameter.Name}  {value:0.##}");
            instance.SetParameterByName(parameter.Name, value);
        };
        // Changed is raised only by another value, so the default is set after the maximum.
        slider.Value = parameter.Maximum;
        // With a range of 0 to 1 and a default of 0, the step from 1 to 0 raises Changed, which
        // writes the label and sends 0 to the instance.
        slider.Value = parameter.Default;
        if (parameter.Type != SoundParameterType.GAME_CONTROLLED)
            _distances.Add((parameter.Name, slider));
    }

    private void Stop()
    {
        _instance?.Stop(SoundStopMode.IMMEDIATE);
        _instance?.Release();
        _instance = null;
        _distances.Clear();
        _marker = "";
    }

    /// <summary>
    /// Attributes go in before _engine.Update and distances come out after it, so the sliders
    /// follow the pad within the same call.
    /// </summary>
    private void Update()
    {
        // The listener stays at the origin, so the pad's place, which is relative to the listener,
        // also serves as the position in the world.
        _engine.SetListenerAttributes(0, new SoundAttributes(Vector3.Zero));
        if (_instance != null)
        {
            if (_pad.IsPlaced)
                _instance.Set3DAttributes(new SoundAttributes(_pad.Place));
            _instance.GetPlaybackState(out var state);
            _instance.GetTimelinePosition(out var position);
            // The timeline position is in milliseconds: 12340 is shown as 12.3 s.
            _state.Text = string.Create(CultureInfo.InvariantCulture, $"{state.ToString().ToLowerInvariant()}  {position / 1000f:0.0} s  {_marker}");
        }

        _engine.Update();
        foreach (var (name, slider) in _distances)
        {
            _instance!.GetParameterByName(name, out var metres);
            slider.Value = metres;
        }

        _meter.Show(_mixer.Level);
    }
}
