using System;
using System.IO;
using System.Text;
using System.Threading;
using Newtonsoft.Json;
using Newtonsoft.Json.Linq;

namespace GameEngine;

/// <summary>Values by key in a file that is always up to date. Can be used on any thread.</summary>
internal sealed class KeptValues
{
    private readonly string _file;
    private readonly Lock _lock = new();
    private readonly JObject _values;

    public KeptValues(string file)
    {
        _file = file;
        _values = Read();
    }

    public JToken? this[string key]
    {
        get
        {
            lock (_lock)
                return _values.GetValue(key, StringComparison.Ordinal);
        }
        set
        {
            lock (_lock)
            {
                if (value == null ? !_values.Remove(key) : JToken.DeepEquals(_values.GetValue(key, StringComparison.Ordinal), value))
                    return;
                if (value != null)
                    _values[key] = value;
                Save();
            }
        }
    }

    public void Clear()
    {
        lock (_lock)
        {
            if (_values.Count == 0)
                return;
            _values.RemoveAll();
            Save();
        }
    }

    private JObject Read()
    {
        if (!File.Exists(_file))
            return [];
        try
        {
            using var reader = new JsonTextReader(new StreamReader(_file)) { DateParseHandling = DateParseHandling.None };
            return JObject.Load(reader);
        }
        catch (JsonException exception)
        {
            SafeFile.SetAside(_file, exception);
            return [];
        }
    }

    private void Save() => SafeFile.Write(_file, Encoding.UTF8.GetBytes(_values.ToString(Formatting.Indented)));
}
