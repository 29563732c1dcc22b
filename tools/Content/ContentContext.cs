using System;
using System.Collections.Generic;
using System.Text;

namespace WrenfoldTools.Content;

/// <summary>All that a step may see and make while it works on one job. File names are relative to the content folder.</summary>
public sealed class ContentContext
{
    private readonly ContentView _view;
    private readonly HashSet<string> _noted = new(StringComparer.Ordinal);

    internal ContentContext(ContentView view, string job, IReadOnlyList<string> files)
    {
        _view = view;
        Job = job;
        Files = files;
    }

    public string Job { get; }

    /// <summary>The files of the job, in ordinal order.</summary>
    public IReadOnlyList<string> Files { get; }

    /// <summary>The first file, for jobs that have just one.</summary>
    public string File => Files[0];

    internal ContentResult Result { get; } = new();

    internal List<ContentProblem> Problems { get; } = [];

    /// <summary>A file that comes or goes wakes the job again; one that only changes does not.</summary>
    public bool Exists(string file)
    {
        Note("exists " + file);
        return _view.Sources.Exists(file);
    }

    /// <summary>Whether somebody wrote the file, and not just a rule.</summary>
    public bool IsWritten(string file)
    {
        Note("file " + file);
        return !_view.Sources.IsMade(file);
    }

    public byte[] Read(string file)
    {
        Note("file " + file);
        if (!_view.Sources.Exists(file))
            throw new ContentException($"\"{file}\" does not exist.");
        return _view.Sources.Read(file);
    }

    public string ReadText(string file) => Encoding.UTF8.GetString(Read(file)).TrimStart('\uFEFF');

    /// <summary>Reads one top-level string of a JSON file: "" if that member is not a string, null if it is missing.</summary>
    /// <remarks>Changes to the rest of the file do not rerun the job.</remarks>
    public string? Member(string file, string name)
    {
        Note($"member {name} {file}");
        return _view.MemberOf(file, name);
    }

    /// <summary>The files in a folder; a file that comes or goes wakes the job again.</summary>
    public IReadOnlyList<string> List(string folder)
    {
        Note("folder " + folder);
        return _view.Sources.List(folder);
    }

    /// <summary>An asset that a lower stage made, or null.</summary>
    public byte[]? Piece(string path, string type)
    {
        Note($"piece {type} {path}");
        return _view.Pieces.GetValueOrDefault(ContentView.KeyOf(path, type))?.Bytes;
    }

    /// <summary>The types of all assets that lower stages made, in ordinal order.</summary>
    public IReadOnlyList<string> PieceTypes
    {
        get
        {
            Note("types of pieces");
            return _view.PieceTypes;
        }
    }

    /// <summary>The paths of all assets of a type that lower stages made, in ordinal order.</summary>
    public IReadOnlyList<string> PiecesOf(string type)
    {
        Note("pieces " + type);
        return _view.PathsOf(type);
    }

    /// <summary>A component class of engine or program, by its name alone or with its namespace; null while there is none.</summary>
    public Type? ComponentType(string name)
    {
        Note("type " + name);
        return ProgramTypes.Find(name);
    }

    /// <summary>Wakes the job whenever any component class comes, goes or can be set in another way.</summary>
    public void NoteComponents() => Note("all components");

    /// <summary>Puts an asset into the pack.</summary>
    public void Add(string path, string type, byte[] bytes) => Result.Pieces.Add(new ContentPiece(path, type, bytes));

    /// <summary>Puts a file among those that come with the program beside the pack.</summary>
    public void AddFile(string path, byte[] bytes) => Add(path, ContentPiece.LooseFile, bytes);

    /// <summary>Writes a source for the steps of later stages. A file of that name written by hand wins over it.</summary>
    public void AddSource(string file, byte[] bytes) => Result.Sources.Add((file, bytes));

    /// <summary>Reports a fault and lets the job go on, so that its author sees all faults at once.</summary>
    public void Problem(string file, int line, string place, string reason) =>
        Problems.Add(new ContentProblem(file, line, place, reason));

    private void Note(string what)
    {
        if (_noted.Add(what))
            Result.Seen.Add((what, _view.DigestOf(what)));
    }
}
