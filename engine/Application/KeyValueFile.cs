/*
 * Keeps a JSON object in memory and mirrors it to a file. The constructor loads the file once;
 * after that, reads come from memory, and changes go to memory first and then through Save.
 */
using System;
using System.IO;
using System.Text;
using Newtonsoft.Json;
using Newtonsoft.Json.Linq;

namespace GameEngine;

/// <summary>Stores JSON values by key in a file, which is written at every change.</summary>
internal sealed class KeyValueFile
{
    private readonly string _file;
    private readonly JObject _values;
    /// <summary>
    /// True from a failed save until the next successful one. Meanwhile memory is ahead of the
    /// file, so even a change that alters nothing must save.
    /// </summary>
    private bool _hasUnsavedChanges;

    public KeyValueFile(string file)
    {
        _file = file;
        _values = Read();
    }

    public JToken? this[string key]
    {
        // Returns the stored token itself, or null for an unknown key. To change an array, set a
        // changed copy, because the setter skips a value equal to the stored one.
        get => _values.GetValue(key, StringComparison.Ordinal);
        set
        {
            if (!_hasUnsavedChanges && JToken.DeepEquals(this[key], value))
                return;
            if (value == null)
                _values.Remove(key);
            else
                _values[key] = value;
            Save();
        }
    }

    public void Clear()
    {
        if (!_hasUnsavedChanges && _values.Count == 0)
            return;
        _values.RemoveAll();
        Save();
    }

    private JObject Read()
    {
        if (!File.Exists(_file))
            return [];
        try
        {
            // Without this setting, text that looks like a date would come back as a date token.
            using var reader = new JsonTextReader(new StreamReader(_file)) { DateParseHandling = DateParseHandling.None };
            return JObject.Load(reader);
        }
        catch (JsonException exception)
        {
            // The reader is already closed here, so the file is no longer held open.
            SafeFile.SetAside(_file, exception);
            return [];
        }
    }

    /// <summary>Writes the values. If that fails they stay in memory, and the next change tries again.</summary>
    private void Save()
    {
        try
        {
            SafeFile.Write(_file, Encoding.UTF8.GetBytes(_values.ToString(Formatting.Indented)));
            _hasUnsavedChanges = false;
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            // Warns only at the first of several failures in a row.
            if (!_hasUnsavedChanges)
                EngineLog.Warning($"{_file} can't be saved: {exception.Message}");
            _hasUnsavedChanges = true;
        }
    }
}
