using System;
using System.Collections.Generic;
using System.Diagnostics.CodeAnalysis;
using System.Linq;
using WrenfoldTools.Code;
using WrenfoldTools.Content;
using WrenfoldTools.Lessons;
using WrenfoldTools.Models;

namespace WrenfoldTools.Books;

/// <summary>Reads the size and appearance of everything that books can show.</summary>
internal sealed class BookPropCatalog(ContentContext context)
{
    private const string Things = "books/things.txt";
    private const string Clothes = "books/clothes.txt";
    private const string Stages = "books/backdrops.txt";
    private const float DefaultSize = 0.6f;

    private readonly Dictionary<string, BookProp> _props = context.ReadSheet(Things).Inside.ToDictionary(static line => line.Name, BookProp.Read);
    private readonly Dictionary<string, SheetEntry> _clothes = context.ReadSheet(Clothes).Inside.ToDictionary(static line => line.Name);
    private readonly Dictionary<string, SheetEntry> _people = context.ReadSheet(PosedFigure.People).Inside.ToDictionary(static person => person.Name);
    private readonly Dictionary<string, BookStage> _stages = context.ReadSheet(Stages).Inside.ToDictionary(static line => line.Name, BookStage.Read);
    private readonly ModelReader _models = new(context);

    /// <summary>A thing or animal, with default values if content/books/things.txt does not describe it.</summary>
    public BookProp this[string name] => _props.GetValueOrDefault(name) ?? new BookProp(name, DefaultSize);

    /// <summary>The names of all things and animals in content/books/things.txt.</summary>
    public IEnumerable<string> Names => _props.Keys;

    public bool IsPerson(string name) => _people.ContainsKey(name);

    /// <summary>Whether somebody is much taller than the children, as grown-ups and an older sister are.</summary>
    public bool IsAdult(string name) => _people.GetValueOrDefault(name)?["build"] is "Grown" or "HalfGrown";

    public bool IsGirl(string name) => _people.GetValueOrDefault(name)?["wears"].Contains("GirlTops", StringComparison.Ordinal) == true;

    /// <summary>Whether somebody's hair sticks out on both sides.</summary>
    public bool HasPigtails(string name) => _people.GetValueOrDefault(name)?["wears"].Contains("PonyTails", StringComparison.Ordinal) == true;

    /// <summary>Whether an animal that books can show in a pose stands on four legs.</summary>
    public bool IsFourLegged(string name) => !IsPerson(name) && _models.ReadRigOfFigure(name).Legs.Count == 4;

    /// <summary>The thing that is drawn for an item, which may be another one while the item is in the air.</summary>
    public BookProp Drawn(BookItem item) => IsAloft(item) && this[item.Name].Aloft is { } aloft ? this[aloft] : this[item.Name];

    /// <summary>The appearance of somebody who speaks.</summary>
    [return: NotNullIfNotNull(nameof(look))]
    public BookLook? Speaking(BookLook? look)
    {
        if (look?.Pose != null)
            return look with { IsSpeaking = !BookPoses.BlowsInstrument(BookPoses.WithoutGaze(look.Pose)) };
        return look != null && this[look.Name].Speaking is { } speaking ? look with { Drawn = speaking } : look;
    }

    /// <summary>Whether a picture has a face that must stay visible.</summary>
    public bool HasFace(BookItem item) => item.Pose != null || this[item.Name] is { Facing: not 0, IsVehicle: false };

    /// <summary>Whether somebody holds a thing that rises above the head, such as an umbrella.</summary>
    public bool HoldsAboveHead(BookItem item) => item.Held != null && this[item.Held].IsHeldAboveHead;

    /// <summary>The light, the foreground and the road of a backdrop.</summary>
    public BookStage StageOf(string backdrop) => _stages.GetValueOrDefault(backdrop, BookStage.Default);

    /// <summary>The vector picture of a backdrop.</summary>
    public string ReadBackdrop(string name) => context.ReadText(BookBackdropStep.Vectors + name + BookBackdropStep.VectorEnding);

    /// <summary>Whether the light before the backdrop falls on somebody or something. Thoughts and things without a shadow keep their colours.</summary>
    public bool TakesLight(BookLook look) => look.Style != BookLookStyle.Thought && (look.Pose != null || !this[look.Name].IsFlat);

    /// <summary>The entry of a piece of clothing in content/books/clothes.txt.</summary>
    /// <exception cref="FormatException">There is no such piece.</exception>
    public SheetEntry Garment(string name) =>
        _clothes.GetValueOrDefault(name) ?? throw new FormatException($"nobody can wear \"{name}\": it is not in {Clothes}");

    private static bool IsAloft(BookItem item) =>
        item is { Pose: null, Relation: BookRelation.None } && (item.Level is BookLevel.Middle or BookLevel.High || item.Motion == BookMotion.Fly);
}
