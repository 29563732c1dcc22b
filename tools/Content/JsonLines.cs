using Newtonsoft.Json;
using Newtonsoft.Json.Linq;

namespace WrenfoldTools.Content;

/// <summary>Finds the places of JSON elements in their files, for messages.</summary>
internal static class JsonLines
{
    extension(JToken token)
    {
        /// <summary>The number of the line at which the element begins, from 1.</summary>
        public int Line => ((IJsonLineInfo)token).LineNumber;
    }
}
