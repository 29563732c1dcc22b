using System;
using System.IO;
using System.Text;
using Newtonsoft.Json;
using Newtonsoft.Json.Linq;

namespace GameEngine;

/// <summary>Values by key in a file that is always up to date.</summary>
internal sealed class KeptValues
{
    private readonly string _file;
    private JObject _values;

    public KeptValues(string file)
    {
        _file = file;
        _values = Read();
    }

    public JToken? this[string key]
    {
        get => _values.GetValue(key, StringComparison.Ordinal);
        set
        {
            if (JToken.DeepEquals(this[key], value))
                return;
            var values = new JObject(_values);
            if (value == null)
                values.Remove(key);
            else
                values[key] = value;
            Save(values);
        }
    }

    public void Clear()
    {
        if (_values.Count > 0)
            Save([]);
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

    // The old values hold until the new ones are on the disk: whoever tries again after a failure saves again.
    private void Save(JObject values)
    {
        SafeFile.Write(_file, Encoding.UTF8.GetBytes(values.ToString(Formatting.Indented)));
        _values = values;
    }
}
