/*
 * Streams the tables into one JSON string in the order given: Write opens and closes the outer
 * object and each schema's array, and WriteRow adds the rows.
 */
using System.Text;
using System.Text.Encodings.Web;
using System.Text.Json;

namespace Driftward.DataBuild;

/// <summary>Writes the resource: an object of schema to array of rows, each row an object of its key and its columns.</summary>
public static class ResourceWriter
{
    public static string Write(IEnumerable<Table> tables)
    {
        using var stream = new MemoryStream();
        using (var json = new Utf8JsonWriter(stream, new JsonWriterOptions { Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping }))
        {
            json.WriteStartObject();
            foreach (var table in tables)
            {
                json.WriteStartArray(table.Schema);
                foreach (var row in table.Rows)
                    WriteRow(json, row);
                json.WriteEndArray();
            }

            json.WriteEndObject();
        }

        // The inner using has ended, so the writer has flushed its last bytes; read any earlier,
        // the stream could lack the end of the text.
        return Encoding.UTF8.GetString(stream.ToArray());
    }

    private static void WriteRow(Utf8JsonWriter json, Table.Row row)
    {
        json.WriteStartObject();
        json.WriteString("key", row.Key);
        foreach (var (column, cell) in row.Cells)
        {
            json.WritePropertyName(column);
            // The cell is declared as object, so the serializer goes by its run-time type: a
            // string[] becomes an array, an int a number.
            JsonSerializer.Serialize(json, cell);
        }

        json.WriteEndObject();
    }
}
